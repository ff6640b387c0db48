/** Absent fields come as null or not at all. */
type Maybe<Value> = Value | null;

type MediaFile = { src: string };

export const NovelStatus = {
  ongoing: 'ONGOING',
  pending: 'PENDING',
  completed: 'COMPLETED',
} as const;

/** A story around a character. `{nickname}` in its texts stands for the reader. */
export type ChatbotNovel = {
  id: string;
  /** The main character. */
  chatbotId: string;
  /** The author. */
  userId: string;
  title: string;
  description?: Maybe<string>;
  /** The ids of the characters to chat with. Without any, it is the main character alone. */
  characters?: Maybe<string[]>;
  thumbnailImageUrl?: Maybe<string>;
  viewCount?: Maybe<number>;
  interestCount?: Maybe<number>;
  commentCount?: Maybe<number>;
  status: string;
};

export const EpisodeStatus = {
  draft: 'DRAFT',
  published: 'PUBLISHED',
  submitted: 'SUBMITTED',
  rejected: 'REJECTED',
} as const;

export type ChatbotEpisode = {
  id: string;
  title?: Maybe<string>;
  /** 0 is the prologue. */
  episodeNumber: number;
  isFree?: Maybe<boolean>;
  /** How much closer the reader and the main character come by this episode. */
  rewardIntimacyScore?: Maybe<number>;
  /** How close they have to be before it opens. */
  minIntimacyScore?: Maybe<number>;
  commentCount?: Maybe<number>;
  viewCount?: Maybe<number>;
  status?: Maybe<string>;
  /** "hidden": opens once the main character has said the keyword in the reader's chat. */
  type?: Maybe<string>;
  payload?: Maybe<{
    keyword?: Maybe<string>;
    hint1?: Maybe<string>;
    hint2?: Maybe<string>;
    hint3?: Maybe<string>;
    rewardImage?: Maybe<MediaFile>;
  }>;
};

/** By number, or the newest first. */
export type EpisodeOrderDirection = 'asc' | 'desc';

/** What the reader has found out about a hidden episode. */
export type ChatbotHiddenEpisodeSession = {
  /** The keyword was said, and the episode is open. */
  rewarded?: Maybe<boolean>;
  /** All hints were bought at once. */
  isHintBought?: Maybe<boolean>;
  isHintBought1?: Maybe<boolean>;
  isHintBought2?: Maybe<boolean>;
  isHintBought3?: Maybe<boolean>;
};

/** Where a session says that a hint, or all of them, were bought. */
export const hintFlags = {
  hint1: 'isHintBought1',
  hint2: 'isHintBought2',
  hint3: 'isHintBought3',
  all: 'isHintBought',
} as const satisfies Record<string, keyof ChatbotHiddenEpisodeSession>;

export type EpisodeHintId = keyof typeof hintFlags;

/** An option of a choice. The first one of each choice is sold. */
export type EpisodeOption = { title: string; jumpTo: number };

/** `jumpTo` and `returnTo` count the scripts of the episode from 1. */
export type EpisodeScriptEffect =
  | { type: 'sound'; file?: Maybe<MediaFile> }
  | { type: 'motion'; file?: Maybe<MediaFile> }
  | { type: 'selection'; options: EpisodeOption[] }
  | { type: 'return'; returnTo: number };

export type EpisodeScriptEffectType = EpisodeScriptEffect['type'];

/** All other scripts are ordinary lines. */
export const EpisodeScriptType = {
  /** Offers the chat with the main character. */
  connectPopup: 'connect_popup',
} as const;

/** One step of an episode: a line of text, and what is seen and heard with it. */
export type ChatbotEpisodeScript = {
  id: string;
  /** Lines of one page stand below one another. */
  pageId?: Maybe<number>;
  scriptNumber?: Maybe<number>;
  scriptType?: Maybe<string>;
  content?: Maybe<string>;
  /** Stays until another script brings a new one, as does the music. */
  backgroundImage?: Maybe<MediaFile>;
  BGM?: Maybe<MediaFile>;
  effects?: Maybe<Maybe<EpisodeScriptEffect>[]>;
};

export type ChatbotEpisodeComment = {
  id: string;
  userId: string;
  content: string;
  createdAt: number | string;
};

export type EpisodeAddress = { novelId: string; episodeId: string };
