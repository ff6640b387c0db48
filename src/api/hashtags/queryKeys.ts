export const hashtagQueryKeys = {
  tag: (tagId: string) => ['tag', tagId],
  tagsByIds: (tagIds: readonly string[] = []) => ['tags', tagIds],
  mostUsedTagsByLanguageCode: (languageCode: string) => ['mostUsedTags', languageCode],
  tagsByName: (tagId: string) => ['tagsByName', tagId],
  mainHashtags: () => ['mainHashtags'],
};
