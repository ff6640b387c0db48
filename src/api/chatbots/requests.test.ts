import { Unconfirmed } from '../client/ApiError';
import { httpClient } from '../client/HttpClient';
import {
  createChatbot,
  getOriginalChatbots,
  getPublicChatbots,
  getUserChatbotsBy,
  updateChatbot,
} from './requests';

let sent: { path: string; body: unknown }[];

beforeEach(() => {
  sent = [];
  global.fetch = jest.fn(async (address, settings) => {
    const { pathname, search } = new URL(String(address));
    sent.push({
      path: pathname + search,
      body: settings?.body && JSON.parse(String(settings.body)),
    });
    return Response.json([]);
  });
  httpClient.dropPending();
});

test('an update sends only fields with a value, and never translations', async () => {
  await updateChatbot({
    chatbotId: '1',
    name: null,
    age: undefined,
    statusMessage: '',
    isHidden: false,
    hashtagNames: [],
    translatedInstructionInfos: { ja: { name: 'x' } },
    fixedTranslatedFields: { name: ['ja'] },
  });
  expect(sent).toEqual([
    { path: '/chatbots/1', body: { statusMessage: '', isHidden: false, hashtagNames: [] } },
  ]);
});

test('lists send the given filters, and their own defaults', async () => {
  await getPublicChatbots({});
  await getPublicChatbots({ from: 20, size: 20, hashtagName: '', isOriginal: false });
  await getUserChatbotsBy({ uid: 'a' });
  await getOriginalChatbots({});
  expect(sent.map(({ path }) => path)).toEqual([
    '/chatbots/search?size=10',
    '/chatbots/search?from=20&size=20&isOriginal=false',
    '/chatbots?uid=a&from=0&size=200&sortOption=latest&scope=all',
    '/chatbots/search?isOriginal=true&size=50',
  ]);
});

test('without an answer, a new character is not sent again, since that would make a second one', async () => {
  const attempts: string[] = [];
  global.fetch = jest.fn(async (address) => {
    attempts.push(new URL(String(address)).pathname);
    throw new TypeError('Network request failed');
  });
  await expect(createChatbot({ name: 'Yuna' })).rejects.toBeInstanceOf(Unconfirmed);
  expect(attempts.filter((path) => path === '/chatbots')).toHaveLength(1);
});
