import type { LanguageCode } from '../src/api/client/contract';
import { messagesOf, records, save } from './records';
import { languageCodes } from './requests/fieldsOf';
import { tokenFor } from './requests/tokens';
import { newcomerNames } from './rules/newcomerNames';
import { plant } from './seed/plant';
import { callAs, send } from './testing/callAs';
import { composeReply } from './voices/composeReply';

beforeEach(() => plant('demo'));

test.each([
  ['zh-CN,zh;q=0.9,en;q=0.8', 'zh_CN', '索瑞', '每日签到', /有什么变化/],
  // The app doesn't speak Arabic, so it uses Chinese.
  ['ar-EG,ar;q=0.9,en;q=0.8', 'zh_CN', '索瑞', '每日签到', /有什么变化/],
  ['ja', 'ja', 'ソレル', 'ログインボーナス', /何が変わりましたか/],
  ['ko-KR,ko;q=0.9', 'ko', '소렐', '출석 체크', /무엇이 달라졌나요/],
  ['de-DE,ko;q=0.5', 'en', 'Sorrel', 'Daily check-in', /What has changed/],
  ['', 'en', 'Sorrel', 'Daily check-in', /What has changed/],
] as const)(
  'a newcomer whose browser asks for "%s" finds a world in their language',
  async (accepted, language, guide, reason, news) => {
    const call = callAs('guest', accepted);
    const body = { id: 'guest', identityToken: tokenFor('guest'), idp: 'phone' };
    const { answer: newcomer } = await call('POST /me', { body });
    expect(newcomerNames[language]).toContain(newcomer.nickname);
    // The app would use it as its language.
    expect(newcomer.languageCode).toBeUndefined();

    const { answer: home } = await call('GET /chatbots/popular', { query: { size: '6' } });
    expect(home.map(({ name }) => name)).toContain(guide);
    expect(new Set(home.map(({ languageCode }) => languageCode))).toEqual(new Set([language]));
    const { answer: search } = await call('GET /chatbots/search', { query: { size: '6' } });
    expect(search.every(({ languageCode }) => languageCode === language)).toBe(true);
    const { answer: originals } = await call('GET /chatbots/search', {
      query: { isOriginal: 'true', size: '50' },
    });
    expect(originals.length).toBeGreaterThanOrEqual(6);
    expect(originals.every(({ languageCode }) => languageCode === language)).toBe(true);
    // The guide belongs to Robin.
    const { answer: robins } = await call('GET /chatbots', { query: { uid: 'staff' } });
    expect(robins.find(({ id }) => id === 'sorrel')).toMatchObject({
      name: guide,
      languageCode: language,
    });
    const { answer: tags } = await call('GET /hashtags', { query: { main: 'true' } });
    const known = new Set(home.concat(search).flatMap(({ hashtagNames = [] }) => hashtagNames));
    expect(known).toContain(tags.hashtags[0]?.name);
    const { answer: all } = await call('GET /hashtags', { query: { size: '100' } });
    for (const { name } of all.hashtags) {
      const { answer: found } = await call('GET /chatbots/search', {
        query: { hashtagName: name },
      });
      expect([name, found[0]?.languageCode]).toEqual([name, language]);
    }

    await call('POST /daily-check-ins', { body: {} });
    const query = { uid: 'guest' };
    const { answer: history } = await call('GET /user-point-transactions', { query });
    expect(history.userPointTransactions).toMatchObject([{ reason }]);
    const notice = await call('GET /notices/:id', { params: { id: 'notice-4' } });
    expect(notice.answer.content).toMatch(news);

    const room = await call('POST /chatbot-threads', { body: { chatbotId: 'sorrel' } });
    expect(messagesOf(room.answer).at(-1)?.message).toContain(`**${guide}**`);
  },
);

test('no newcomer is called like somebody whom they could meet', () => {
  const characters = [...records('chatbots').values()].flatMap((chatbot) => [
    chatbot.name,
    ...Object.values(chatbot.translatedInstructionInfos ?? {}).map(
      (translated) => translated?.name,
    ),
  ]);
  const accounts = [...records('users').values()].map(({ nickname }) => nickname);
  const taken = [...accounts, ...characters];
  expect(
    Object.values(newcomerNames)
      .flat()
      .filter((name) => taken.includes(name)),
  ).toEqual([]);
});

test.each([
  ['ko', '눌러서 설문조사 참여하기'],
  ['zh_CN', '点这里，填写问卷'],
  ['zh_Hant_TW', '點這裡，填寫問卷'],
  ['ja', 'タップしてアンケートに答える'],
  ['de', 'Tap to take a short survey'],
] as const)('%s: the picture of a survey says “%s”', async (languageCode, invitation) => {
  save('users', { id: 'reader', languageCode });
  const { answer } = await callAs('reader')('GET /operations/survey-banners');
  const picture = await (await send(answer[0]?.backgroundImage ?? '')).text();
  expect(picture.match(/[^>]+(?=<\/text>)/g)).toEqual([expect.any(String), invitation]);
});

// The shape of a banner depends on the phone, so there may be space on each side of the picture.
test('no circle in the picture of a survey is cut at its edge', async () => {
  save('users', { id: 'reader', languageCode: 'en' });
  const { answer } = await callAs('reader')('GET /operations/survey-banners');
  const picture = await (await send(answer[0]?.backgroundImage ?? '')).text();
  const numbers = (pattern: RegExp) =>
    [...picture.matchAll(pattern)].map((found) => found.slice(1).map(Number));
  const [[width = 0, height = 0] = []] = numbers(/viewBox="0 0 (\d+) (\d+)"/g);
  const circles = numbers(/<circle cx="(.+?)" cy="(.+?)" r="(.+?)"/g);
  expect(circles.length).toBeGreaterThan(0);
  for (const [x = 0, y = 0, radius = 0] of circles) {
    expect(Math.min(x, width - x, y, height - y)).toBeGreaterThanOrEqual(radius);
  }
});

test('the language of a record counts more than that of the browser', async () => {
  const { answer } = await callAs('demo', 'en')('GET /chat-modes/:id', { params: { id: 'LITE' } });
  expect(answer.description).toBe('가볍고 빠른 답장, 잼이 들지 않아요');
});

/** The answers of a character to a person who says the same thing again and again. */
function repliesOf(chatbotId: string, message: string, languageCode: LanguageCode) {
  const room = { id: `room-${chatbotId}`, chatbotId, userId: 'demo', languageCode };
  const line = { chatbotThreadId: room.id, chatbotId, message, languageCode };
  return Array.from({ length: 6 }, (_, turn) => {
    const reply = composeReply(room, { ...line, id: 'said', type: 'user', createdAt: turn });
    save('chatbot-messages', {
      ...line,
      id: `${message}${turn}`,
      type: 'assistant',
      createdAt: turn,
    });
    return reply;
  });
}

const likes = { zh_CN: '海鸥', ko: '갈매기', ja: 'かもめ', en: 'Gulls', de: 'Möwen' };

test.each([
  ['zh_CN', '你喜欢什么？', likes.zh_CN],
  ['zh_CN', '你多大了？', '一千岁左右'],
  ['zh_CN', '你是做什么工作的？', '灯塔看守'],
  ['zh_CN', '你家里有几个人？', '出生在小岛上'],
  ['ko', '뭐 좋아해?', likes.ko],
  ['ja', '何が好きですか？', likes.ja],
  ['en', 'What do you like?', likes.en],
  ['de', 'Was magst du?', likes.de],
] as const)('%s: asked "%s", one’s own character says what the form says', (code, asked, told) => {
  save('chatbots', {
    id: 'own',
    languageCode: code,
    name: '别儿',
    age: '一千岁左右',
    job: '灯塔看守',
    instructionInfos: { likes: likes[code], basicInfo: '出生在小岛上。眼睛很好。' },
  });
  for (const reply of repliesOf('own', asked, code)) expect(reply).toContain(told);
});

test.each(languageCodes)('%s: one’s own character answers in words of its own', (code) => {
  save('chatbots', { id: 'own', languageCode: code, name: 'Möwe' });
  for (const said of ['Flinder moxel?', 'Flinder moxel.']) {
    expect(repliesOf('own', said, code).join()).not.toContain('Flinder');
  }
});

test('a sentence is quoted whole or not at all', () => {
  const gulls = 'Four gulls sat on the wall';
  expect(repliesOf('bram', gulls, 'en').join()).toContain(`“${gulls}”`);
  const all = `${gulls}, one beside the other, ${'and waited '.repeat(9)}`;
  expect(repliesOf('bram', all, 'en').join()).not.toContain(gulls);
});
