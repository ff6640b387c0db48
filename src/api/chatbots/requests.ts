import { httpClient } from '../client/HttpClient';
import { requireId } from '../client/requireId';
import type { RequestOptions } from '../client/RouteRequest';
import { unlessGone } from '../client/unlessGone';
import { untilAnswered } from '../client/untilAnswered';
import type { BodyOf, QueryOf } from '../contract';
import type { Chatbot } from './contract';

type Search = QueryOf<'GET /chatbots/search'>;
type Offset = { from?: number; size?: number };

export const findChatbotById = (chatbotId: string) =>
  unlessGone(() => httpClient.get({ path: '/chatbots/:id', params: { id: chatbotId } }));

export async function createChatbot(fields: BodyOf<'POST /chatbots'>) {
  const create = () => httpClient.post({ path: '/chatbots', body: fields });
  // Sent again, it would make a second character. So the caller looks for the first one instead.
  return requireId(await untilAnswered(create, 0));
}

export function getUserChatbots(uid: string) {
  return httpClient.get({ path: '/chatbots', query: { uid } });
}

export function getUserChatbotsBy({
  uid,
  from = 0,
  size = 200,
  sortOption = 'latest',
  scope = 'all',
}: QueryOf<'GET /chatbots'>) {
  return httpClient.get({ path: '/chatbots', query: { uid, from, size, sortOption, scope } });
}

export type ChatbotUpdate = {
  [Field in Exclude<keyof Chatbot, 'id' | 'uid'>]?: Chatbot[Field] | null;
};

/**
 * Fields without a value are not sent, so they stay as they are. Translations are made by the
 * service.
 */
export function updateChatbot(
  { chatbotId, ...fields }: ChatbotUpdate & { chatbotId: string },
  options?: RequestOptions,
) {
  const { fixedTranslatedFields, translatedInstructionInfos, ...written } = fields;
  const body = Object.fromEntries(Object.entries(written).filter(([, value]) => value != null));
  return httpClient.put({ path: '/chatbots/:id', params: { id: chatbotId }, body, options });
}

export function deleteChatbot({ chatbotId }: { chatbotId: string }) {
  return httpClient.delete({ path: '/chatbots/:id', params: { id: chatbotId } });
}

async function search(query: Search) {
  return { chatbots: await httpClient.get({ path: '/chatbots/search', query }) };
}

export function searchChatbot({
  query,
  hashtagId,
  languageCode,
  from,
  size,
}: Pick<Search, 'hashtagId' | 'languageCode' | 'from' | 'size'> & { query: string }) {
  return search({
    query,
    hashtagId: hashtagId || undefined,
    languageCode,
    from: from || undefined,
    size: size || undefined,
  });
}

export function getPublicChatbots({
  from = 0,
  size = 10,
  hashtagName,
  isOriginal,
}: Pick<Search, 'from' | 'size' | 'hashtagName' | 'isOriginal'>) {
  return search({
    from: from || undefined,
    size: size || undefined,
    hashtagName: hashtagName || undefined,
    isOriginal,
  });
}

export async function getPopularChatbots({ from = 0, size = 10 }: Offset) {
  const query = { from: from || undefined, size: size || undefined };
  return { chatbots: await httpClient.get({ path: '/chatbots/popular', query }) };
}

export async function getOriginalChatbots({ from = 0, size = 50 }: Offset) {
  const { chatbots } = await search({ isOriginal: true, from: from || undefined, size });
  return chatbots;
}
