/** What a typed search is for. Keyboards put a blank behind a word, and people a "#" before a hashtag. */
export const searchedWords = (text: string) => text.replace(/^[\s#＃]+/, '').trimEnd();
