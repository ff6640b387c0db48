export type Hashtag = { id: string; name: string };

export type HashtagContract = {
  'GET /hashtags/:id': { answer: { hashtag: Hashtag } };
  'GET /hashtags': {
    query: { tagIds?: string[]; from?: number; size?: number; main?: boolean; trending?: boolean };
    answer: { hashtags: Hashtag[] };
  };
};
