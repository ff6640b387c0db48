/**
 * The asterisk before an action. Others stay as typed: several in a row, those inside a word or a
 * number (f*ck, 3*4), those at the end of a word (傻*，), and those of a face: (*_*), *^^*.
 */
const start = String.raw`(?<![*(（^])(?!\b\*\b)\*(?![\s*)）^，。！？])`;

/** Two numbers of things, such as 晚安*3 爱你*100. */
const numbers = String.raw`\d[^*]*\*\d`;

/** One character alone is the mouth of a face (*o*), unless it can be a whole word, such as 笑. */
const words = String.raw`\p{Lo}|[^*]{2,}`;

/**
 * An action between the spoken words of a person, such as *smiles*. The group is its text without
 * the asterisks.
 */
export const typedAction = new RegExp(String.raw`${start}(?!${numbers})(${words})(?<!\s)\*`, 'gu');
