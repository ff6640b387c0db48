import { randomUUID } from 'node:crypto';

import type { Chatbot, InstructionInfos } from '../../src/api/chatbots/contract';
import type { User } from '../../src/api/users/contract';
import { now } from '../clock';
import { records, remove, save } from '../records';
import {
  fieldsOf,
  isFlag,
  isLanguage,
  isOneOf,
  isRecord,
  isText,
  isTextUpTo,
  type Shape,
} from '../requests/fieldsOf';
import type { Handlers } from '../requests/handlers';
import { isHard } from '../requests/hardManner';
import { numberIn } from '../requests/numberIn';
import { badRequest, notFound } from '../requests/Refusal';
import { chatbotIn, nearestFirst } from '../rules/chatbotIn';
import { refuseAuthorInMinorMode, refuseRestrictedMinor } from '../rules/minorMode';
import { isBlockedBy, visibleChatbot } from '../rules/owned';

/** The fields that an owner writes. The service sets all others, such as badges and counts. */
type Form = Pick<
  Chatbot,
  | 'name'
  | 'languageCode'
  | 'instructionInfos'
  | 'chatbotImageUrl'
  | 'sceneBackgroundImageUrl'
  | 'optionalChatbotImages'
  | 'gender'
  | 'age'
  | 'job'
  | 'birthday'
  | 'introduction'
  | 'description'
  | 'backgroundStory'
  | 'characterOrigin'
  | 'initSituation'
  | 'greetingMessage'
  | 'hashtagNames'
  | 'chatbotCategoryIds'
  | 'scope'
  | 'chattingCode'
  | 'commentEnabled'
  | 'ageRestriction'
  | 'isHidden'
  | 'statusMessage'
  | 'pinnedCommentId'
>;

const MAX_HASHTAGS = 5;
const MAX_ADDITIONAL_INFOS = 10;
const done = { success: true };

/** The limits of the app's form, for the languages with the longest texts. */
const isName = isTextUpTo(20);
const isStory = isTextUpTo(1000);
const isTaste = isTextUpTo(70);
const isTitle = isTextUpTo(30);
const isContent = isTextUpTo(500);
const isTextsByName = (value: unknown) => isRecord(value) && Object.values(value).every(isText);

const sheet: Record<keyof InstructionInfos, Shape> = {
  characterName: isName,
  basicInfo: isStory,
  characteristic: isStory,
  speechPattern: isStory,
  likes: isTaste,
  dislikes: isTaste,
  relationships: isTextsByName,
  additionalInfos: [{ title: isTitle, content: isContent }],
};

function readForm(body: Record<string, unknown>): Form {
  // Forms send `null` for fields that a person has left empty.
  const filled = Object.fromEntries(Object.entries(body).filter(([, value]) => value !== null));
  const form = fieldsOf<Form>(filled, {
    name: isName,
    languageCode: isLanguage,
    instructionInfos: sheet,
    chatbotImageUrl: isText,
    sceneBackgroundImageUrl: isText,
    optionalChatbotImages: [isText],
    gender: isOneOf('MALE', 'FEMALE', 'OTHER'),
    age: isName,
    job: isName,
    birthday: isText,
    introduction: isText,
    description: isTextUpTo(100),
    backgroundStory: isStory,
    characterOrigin: isText,
    initSituation: isStory,
    greetingMessage: isStory,
    hashtagNames: [isText],
    chatbotCategoryIds: [isText],
    scope: isOneOf('PUBLIC', 'PRIVATE'),
    chattingCode: (value) => isText(value) && /^(\d{4})?$/.test(value),
    commentEnabled: isFlag,
    ageRestriction: isText,
    isHidden: isFlag,
    statusMessage: isTextUpTo(72),
    pinnedCommentId: isText,
  });
  if ((form.hashtagNames?.length ?? 0) > MAX_HASHTAGS) throw badRequest();
  const { additionalInfos = [] } = form.instructionInfos ?? {};
  if (additionalInfos.length > MAX_ADDITIONAL_INFOS) throw badRequest();
  return form;
}

function keep(chatbot: Chatbot): Chatbot {
  for (const name of chatbot.hashtagNames ?? []) {
    if (!records('hashtags').has(name)) save('hashtags', { id: name, name });
  }
  return save('chatbots', chatbot);
}

function ownChatbot(caller: User, id: string): Chatbot {
  const chatbot = records('chatbots').get(id);
  if (chatbot?.uid !== caller.id) throw notFound();
  return chatbot;
}

/**
 * Adds the chats of this service to the count of the seed, and hides the sheet from everybody but the
 * owner.
 */
function shownTo(caller: User, chatbot: Chatbot): Chatbot {
  const threads = [...records('chatbot-threads').values()];
  const here = threads.filter(({ chatbotId }) => chatbotId === chatbot.id).length;
  const { instructionInfos, ...shown } = chatbot;
  return {
    ...shown,
    ...(chatbot.uid === caller.id && { instructionInfos }),
    threadCount: (chatbot.threadCount ?? 0) + here,
  };
}

const latest = (one: Chatbot, other: Chatbot) => (other.createdAt ?? 0) - (one.createdAt ?? 0);

const orders = {
  latest,
  oldest: (one: Chatbot, other: Chatbot) => latest(other, one),
  friendCount: (one: Chatbot, other: Chatbot) =>
    (other.chatbotFriendCount ?? 0) - (one.chatbotFriendCount ?? 0),
};

/** The characters that everybody may find, the newest first. */
export const publicChatbots = (): Chatbot[] =>
  [...records('chatbots').values()]
    .filter(({ scope, isHidden }) => scope === 'PUBLIC' && !isHidden)
    .sort(latest);

const popular = (one: Chatbot, other: Chatbot) => (other.threadCount ?? 0) - (one.threadCount ?? 0);

const offeredTo = (caller: User) =>
  publicChatbots().filter((chatbot) => !isBlockedBy(caller, chatbot));

function matches(chatbot: Chatbot, words: string): boolean {
  const { name, job, description, introduction, hashtagNames = [] } = chatbot;
  const translations = Object.values(chatbot.translatedInstructionInfos ?? {});
  return [
    name,
    job,
    description,
    introduction,
    ...hashtagNames,
    ...translations.map((each) => each.name),
  ]
    .join('\n')
    .toLowerCase()
    .includes(words);
}

/** A character is for people who read its language, and for those in whose language it has a name. */
const speaksTo = (language: string, { languageCode, translatedInstructionInfos }: Chatbot) =>
  languageCode === language ||
  Object.entries(translatedInstructionInfos ?? {}).some(
    ([code, translated]) => code === language && Boolean(translated?.name),
  );

export const chatbotRoutes = {
  'GET /chatbots/:id': ({ params, caller, language }) =>
    shownTo(caller, chatbotIn(language, visibleChatbot(caller, params.id))),
  'POST /chatbots': ({ body, caller }) => {
    refuseRestrictedMinor(caller);
    refuseAuthorInMinorMode(caller);
    const form = readForm(body);
    const name = form.name ?? form.instructionInfos?.characterName;
    if (!name?.trim()) throw badRequest();
    return keep({
      scope: 'PRIVATE',
      ...form,
      name,
      id: randomUUID(),
      uid: caller.id,
      confirmed: true,
      threadCount: 0,
      chatbotFriendCount: 0,
      createdAt: now(),
    });
  },
  'PUT /chatbots/:id': ({ params, body, caller }) => {
    const chatbot = ownChatbot(caller, params.id);
    refuseRestrictedMinor(caller);
    const form = readForm(body);
    const isOnlyMoved = Object.keys(form).every((name) => name === 'scope' || name === 'isHidden');
    if (!isOnlyMoved) refuseAuthorInMinorMode(caller);
    const instructionInfos = { ...chatbot.instructionInfos, ...form.instructionInfos };
    keep({ ...chatbot, ...form, instructionInfos });
    return done;
  },
  'DELETE /chatbots/:id': ({ params, caller }) => {
    const { id } = ownChatbot(caller, params.id);
    refuseRestrictedMinor(caller);
    remove('chatbots', id);
    return done;
  },
  'GET /chatbots': ({ query, caller, language }) => {
    const { uid, scope = 'all', sortOption = 'latest' } = query;
    if (!Object.hasOwn(orders, sortOption)) throw badRequest();
    const from = numberIn(query.from, 0);
    return [...records('chatbots').values()]
      .filter((chatbot) => chatbot.uid === uid && !chatbot.isHidden)
      .filter((chatbot) => uid === caller.id || chatbot.scope === 'PUBLIC')
      .filter((chatbot) => scope === 'all' || chatbot.scope === scope)
      .sort(orders[sortOption as keyof typeof orders])
      .slice(from, from + numberIn(query.size, 200))
      .map((chatbot) => shownTo(caller, chatbotIn(language, chatbot)));
  },
  'GET /chatbots/search': ({ query, caller, language }) => {
    const words = query.query?.trim().toLowerCase();
    const hashtag = query.hashtagId || query.hashtagName;
    const from = numberIn(query.from, 0);
    const size = numberIn(query.size, 20);
    const hiddenBefore = (place: number) => (isHard() ? Math.floor(place / size) : 0);
    // Without words or a hashtag, this is the list of the newest characters.
    const offered = words || hashtag ? offeredTo(caller).sort(popular) : offeredTo(caller);
    return nearestFirst(language, offered)
      .filter((chatbot) => !words || matches(chatbot, words))
      .filter(({ hashtagNames }) => !hashtag || hashtagNames?.includes(hashtag))
      .filter((chatbot) => !query.languageCode || speaksTo(query.languageCode, chatbot))
      .filter(
        ({ isOriginal = false }) => !query.isOriginal || String(isOriginal) === query.isOriginal,
      )
      .slice(from - hiddenBefore(from), from + size - hiddenBefore(from + size))
      .map((chatbot) => shownTo(caller, chatbot));
  },
  'GET /chatbots/popular': ({ query, caller, language }) => {
    const from = numberIn(query.from, 0);
    return nearestFirst(language, offeredTo(caller).sort(popular))
      .slice(from, from + numberIn(query.size, 10))
      .map((chatbot) => shownTo(caller, chatbot));
  },
} satisfies Handlers;
