/** Texts of the search for characters that read the same in every language of the app. */
export const discoveryTexts = {
  feed: 'For You',
};
