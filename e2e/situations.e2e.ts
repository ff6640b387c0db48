/*
 * Tests the screens for situations and events, whose data comes partly from functions that the
 * page itself answers and partly from the service. Tests that need such answers wait for
 * window.vantle after signing in and register them before they open a screen, because the screen
 * asks for its data as it opens. What the answers receive is kept in window.saved, where the test
 * reads it back. A situation written by hand and the events ignored by a room go to the record of
 * the thread instead, so their failures are made with service.fault. The last test registers no
 * answers and checks that the screens still work without them.
 */
import type { Service } from './Service';
import { expect, openScreen, type Page, test } from './test';

const threadId = 'room-miho';
const room = { chatbotId: 'miho', threadId };

/**
 * A name given as a string matches any part of a button's name, regardless of case. Where several
 * buttons fit, the tests add last or first.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const field = (page: Page, name: string) => page.getByRole('textbox', { name });

/** What the page's stand-in for the former service has got. */
const saved = (page: Page): Promise<unknown[]> => page.evaluate('window.saved');

test('a situation is written by the service, changed and sent; what is refused stays', async ({
  page,
  signIn,
}) => {
  await signIn();
  // The answers can only be registered once the app has set up this object.
  await page.waitForFunction('window.vantle');
  await page.evaluate(() => {
    // stage is the window itself with types added. Whatever is put on it can be reached from later
    // calls of evaluate as window.saved or window.write.
    const stage = Object.assign(window, { saved: [] as unknown[], write: (_text: string) => {} });
    const subjects: string[] = [];
    let isBroken = true;
    const { answer } = window.vantle!;
    // push returns the new length, which serves as the id. The first subject gets "1", and the
    // answer below finds it again at index 1 - 1 = 0.
    answer('createChatbotScriptSubject', async (subject: { scriptSubject: string }) =>
      String(subjects.push(subject.scriptSubject)),
    );
    answer('getChatbotScriptSubjectById', async (id: string) => ({
      id,
      scriptSubject: subjects[Number(id) - 1],
    }));
    answer('generateChatbotScript', async (from: { subjectId: string }) => ({
      scriptId: `${from.subjectId}-script`,
    }));
    // The script begins as unfinished and empty. Its text comes only through the listener below.
    answer('getChatbotGeneratedScript', async () => ({ status: 'PENDING', content: '' }));
    answer(
      'listenChatbotGeneratedScript',
      (_subject: string, _script: string, onChange: (script: object) => void) => {
        // Keeps the app's callback in window.write, so the test decides when the service has
        // finished writing and with which text.
        stage.write = (content) => onChange({ status: 'SUCCESS', content });
        return () => {};
      },
    );
    answer('updateChatbotGeneratedScript', async (change: object) => {
      // The change is recorded before the failure is thrown, so a refused attempt is in the list
      // as well. Only the first attempt fails.
      stage.saved.push(change);
      if (!isBroken) return;
      isBroken = false;
      throw new Error('offline');
    });
  });
  await openScreen(page, 'ChatbotScriptCreate', room);

  const subject = field(page, '한 줄 상황');
  const generate = button(page, 'AI 도움으로 상황스크립트 초안 생성하기');
  await generate.click();
  await expect(page.getByText('한 줄 상황을 입력해주세요.')).toBeVisible();
  // 101 characters are one more than the field allows.
  await subject.fill('가'.repeat(101));
  await generate.click();
  await expect(page.getByText('한 줄 상황은 최대 100자입니다.')).toBeVisible();
  await subject.fill('비 오는 놀이공원');
  await generate.click();

  const script = field(page, '상황 스크립트 작성');
  // While the service is still writing, nobody can type into the script, so no typed text can get
  // lost when the result arrives.
  await expect(script).not.toBeEditable();
  await page.evaluate("window.write('놀이공원에 비가 내린다.')");
  await expect(script).toHaveValue('놀이공원에 비가 내린다.');
  await script.fill('놀이공원에 비가 내린다. 우산은 하나뿐이다.');
  // A second result comes after the person has edited the text. It must not replace the edit,
  // which the check after the refused save proves.
  await page.evaluate("window.write('놀이공원에 눈이 내린다.')");

  const submit = button(page, '저장하고 대화하기');
  await submit.click();
  await expect(page.getByRole('alert')).toHaveText('잠시 후 다시 시도해 주세요.');
  await expect(script).toHaveValue('놀이공원에 비가 내린다. 우산은 하나뿐이다.');
  await submit.click();
  await expect(page.getByText('채팅방으로 전송중입니다!')).toBeVisible();
  await expect(subject).toBeHidden();
  // The list holds the refused attempt too, so only its last entry is compared. The ids "1" and
  // "1-script" come from the answers above.
  expect((await saved(page)).at(-1)).toEqual({
    chatbotId: 'miho',
    subjectId: '1',
    scriptId: '1-script',
    data: { sendToThread: true, content: '놀이공원에 비가 내린다. 우산은 하나뿐이다.' },
  });
});

const situationOf = async (service: Service) =>
  (await service.record('chatbot-threads', threadId)).situationDescription;

test('a situation by hand reaches the room; a refused one is still in its field', async ({
  page,
  service,
  signIn,
}) => {
  // Gives the room a known situation. After the refused save, the test can tell that this one is
  // still in place.
  await service.patchRecord('chatbot-threads', threadId, { situationDescription: '맑은 날' });
  await signIn();
  await openScreen(page, 'ChatbotScriptCreate', room);
  const byHand = page.getByRole('tab', { name: '직접 작성하기' });
  await byHand.click();
  const script = field(page, '상황 스크립트');
  const save = button(page, '이 상황으로 대화하기');

  // Spaces alone count as empty.
  await script.fill('  ');
  await save.click();
  await expect(page.getByText('상황 스크립트를 입력해주세요.')).toBeVisible();
  await script.fill('가'.repeat(501));
  await expect(page.getByText('상황 설정은 500자 이내로 입력해주세요.')).toBeVisible();

  // The space at the end is deliberate: neither the change of tabs nor the save may trim the text.
  await script.fill('소나기가 온다 ');
  await page.getByRole('tab', { name: 'AI로 도움받아 작성하기' }).click();
  await byHand.click();
  await expect(script).toHaveValue('소나기가 온다 ');

  // The fault works once, so the second press of the same button goes through without clearing
  // anything.
  await service.fault({
    method: 'PUT',
    path: `/chatbot-threads/${threadId}`,
    times: 1,
    status: 400,
  });
  await save.click();
  await expect(page.getByRole('alert')).toHaveText('저장하지 못했어요. 다시 시도해 주세요.');
  await expect(script).toHaveValue('소나기가 온다 ');
  expect(await situationOf(service)).toBe('맑은 날');

  await save.click();
  await expect(page.getByText('상황 설정이 저장되었습니다.')).toBeVisible();
  await expect(script).toBeHidden();
  expect(await situationOf(service)).toBe('소나기가 온다 ');
});

/**
 * The answer that stores a new order reads only the id and the order. An event has no order until
 * one has been saved for it.
 */
type Event = { id: string; title: string; order?: number };

/** Events of a character of the signed-in person, kept by the page as the service did. */
async function keepEvents(page: Page) {
  await page.waitForFunction('window.vantle');
  await page.evaluate(() => {
    // Both values become globals of the page: the tests read saved, and breakSaving sets isBroken.
    const stage = Object.assign(window, { saved: [] as unknown[], isBroken: false });
    const event = (id: string, scope: string, title: string, createdAt: number) => ({
      id,
      scope,
      title,
      createdAt,
      chatbotId: 'okja',
      uid: 'demo',
      timeline: '어느 봄날',
      description: `${title}의 이야기`,
    });
    // Two public events and one private one. The counts in the tests, such as "(1/20)" for the
    // private list, follow from these.
    const events: (ReturnType<typeof event> & { order?: number })[] = [
      event('opening', 'PUBLIC', '개업', 1),
      event('fire', 'PUBLIC', '불이 난 밤', 2),
      event('first', 'PRIVATE', '첫 만남', 3),
    ];
    // Hands out copies, so a later change to the kept events can't alter a list that the app
    // already holds. The app sees it only when it asks again.
    const listed = (scope: string) => async () =>
      structuredClone(events.filter((one) => one.scope === scope));
    // Throws before it records anything, so saved holds accepted changes only. The answers call it
    // first, which leaves the events untouched when a save is refused. Deleting doesn't go through
    // it and can't be made to fail this way.
    const save = (change: unknown) => {
      if (stage.isBroken) throw new Error('offline');
      stage.saved.push(change);
    };
    const { answer } = window.vantle!;
    answer('getPublicChatbotEventsByChatbotId', listed('PUBLIC'));
    answer('getMyChatbotEvents', listed('PRIVATE'));
    answer('getChatbotEventById', async (by: { chatbotEventId: string }) => ({
      ...events.find(({ id }) => id === by.chatbotEventId),
    }));
    answer('createChatbotEvent', async ({ data }: { data: { title: string; scope: string } }) => {
      save(data);
      // The given data is spread last and wins over the defaults, such as the description made
      // from the title. The id is the same each time, so a test can create only one event.
      events.push({ ...event('new', data.scope, data.title, 4), ...data });
      return 'new';
    });
    answer('updateChatbotEvent', async (by: { chatbotEventId: string; data: object }) => {
      save(by);
      Object.assign(
        events.find(({ id }) => id === by.chatbotEventId)!,
        by.data,
      );
    });
    answer('updateChatbotEventOrders', async (by: { orderedEvents: Event[] }) => {
      save(by);
      for (const { id, order } of by.orderedEvents)
        events.find((one) => one.id === id)!.order = order;
    });
    answer('deleteChatbotEvent', async (by: { chatbotEventId: string }) => {
      events.splice(
        events.findIndex(({ id }) => id === by.chatbotEventId),
        1,
      );
    });
  });
}

/**
 * Assigns to the global that keepEvents has put on the window, so keepEvents has to run first.
 */
const breakSaving = (page: Page, isBroken: boolean) => page.evaluate(`isBroken = ${isBroken}`);

test('an event is written, corrected and deleted; a refused text stays in its form', async ({
  page,
  signIn,
}) => {
  await signIn();
  await keepEvents(page);
  await openScreen(page, 'ChatbotEventList', { chatbotId: 'okja', threadId });
  // The private list starts with one event out of 20 allowed. Pressing its button opens the form
  // for another.
  await button(page, /나와의 사건.*\(1\/20\)/).click();

  const save = button(page, '저장');
  await field(page, '시점과 장소').fill('여름, 바닷가');
  // With 31 characters the title is too long, and the button stays disabled although the other
  // fields are filled. The shorter title below makes it usable.
  await field(page, '제목').fill('가'.repeat(31));
  await field(page, '내용').fill('파도가 높았다.');
  await expect(save).toBeDisabled();
  await field(page, '제목').fill('파도');
  await breakSaving(page, true);
  await save.click();
  await expect(page.getByRole('alert').last()).toHaveText('잠시 후 다시 시도해 주세요.');
  await expect(field(page, '제목')).toHaveValue('파도');

  await breakSaving(page, false);
  await expect(async () => {
    // Right after the first press, another one counts as a double tap.
    await save.click();
    // Gives a successful save enough time to close the form before the button is pressed again.
    await expect(save).toBeHidden({ timeout: 1500 });
  }).toPass();
  await button(page, /파도/).click();
  await expect(page.getByText('파도가 높았다.')).toBeVisible();
  // Exactly one entry: the refused attempt was not recorded, and the repeated presses must not
  // have created the event twice.
  expect(await saved(page)).toEqual([
    {
      chatbotId: 'okja',
      scope: 'PRIVATE',
      uid: 'demo',
      timeline: '여름, 바닷가',
      title: '파도',
      description: '파도가 높았다.',
    },
  ]);

  await button(page, '편집').click();
  await field(page, '제목').fill('높은 파도');
  await save.click();
  await expect(page.getByRole('heading', { name: '높은 파도' })).toBeVisible();

  await button(page, '삭제').click();
  await page.getByRole('dialog').getByRole('button', { name: '삭제' }).click();
  // With the new event deleted, the count is back from 2 to 1.
  await expect(button(page, /나와의 사건.*\(1\/20\)/)).toBeVisible();
  await expect(page.getByText('높은 파도')).toBeHidden();
});

test('what a form gets later fills only what nobody has touched', async ({ page, signIn }) => {
  await signIn();
  await page.waitForFunction('window.vantle');
  // The promise stays open until the test calls bring, which exists only after the app has asked
  // for the event. So the form can be edited while its data is still on the way.
  await page.evaluate(() =>
    window.vantle!.answer(
      'getChatbotEventById',
      () => new Promise((resolve) => Object.assign(window, { bring: resolve })),
    ),
  );
  const event = {
    id: 'first',
    chatbotId: 'okja',
    uid: 'demo',
    scope: 'PRIVATE' as const,
    timeline: '봄',
    title: '첫 만남',
    description: '비가 왔다.',
    createdAt: 1,
  };
  const parameters = { chatbotId: 'okja', mode: 'update', scope: 'PRIVATE' } as const;
  // The event passed here fills the form at once, before the answer arrives.
  await openScreen(page, 'ChatbotEventEditor', { ...parameters, defaultData: event });
  await field(page, '제목').fill('우리의 첫 만남');
  const later = { ...event, title: '만남', timeline: '늦은 봄' };
  await page.evaluate(`bring(${JSON.stringify(later)})`);
  // Nobody has touched the time and place, so the later value replaces "봄". The title was edited
  // and keeps the person's text, although the answer brings another one.
  await expect(field(page, '시점과 장소')).toHaveValue('늦은 봄');
  await expect(field(page, '제목')).toHaveValue('우리의 첫 만남');
});

/**
 * The rows that can be sorted have the role of a slider, and their label is the title of the
 * event.
 */
const rows = (page: Page) => page.getByRole('slider');

test('events are sorted by a held finger and by arrow keys; a refused order is still there', async ({
  page,
  signIn,
}) => {
  await signIn();
  await keepEvents(page);
  await openScreen(page, 'ChatbotEventList', { chatbotId: 'okja', threadId });
  await button(page, '옵션').click();
  await button(page, '노출 순서 편집').click();
  await button(page, '크리에이터 사건').last().click();

  const names = () => rows(page).evaluateAll((all) => all.map((row) => row.ariaLabel));
  await expect(rows(page)).toHaveCount(2);
  expect(await names()).toEqual(['개업', '불이 난 밤']);

  // The box is null for an element that isn't visible, so the count of rows is awaited first.
  const row = (await rows(page).first().boundingBox())!;
  await page.mouse.move(row.x + 60, row.y + 40);
  await page.mouse.down();
  // The row turns translucent once the finger has been held long enough. A move before that would
  // not pick it up.
  await expect(rows(page).first()).toHaveCSS('opacity', '0.8');
  // Moves 80 pixels down, from 40 to 120 below the top of the row, in five steps, so the list sees
  // the finger pass over the next row.
  await page.mouse.move(row.x + 60, row.y + 120, { steps: 5 });
  await page.mouse.up();
  await expect.poll(names).toEqual(['불이 난 밤', '개업']);

  await breakSaving(page, true);
  const confirm = button(page, '확인');
  await confirm.click();
  await expect(page.getByRole('alert')).toHaveText('저장하지 못했어요. 다시 시도해 주세요.');
  expect(await names()).toEqual(['불이 난 밤', '개업']);

  // The first key moves the row down, and the second goes to whatever has the focus. The old order
  // returns only if the focus has travelled with the row.
  await rows(page).first().press('ArrowDown');
  await page.keyboard.press('ArrowUp');
  await expect.poll(names).toEqual(['불이 난 밤', '개업']);

  await breakSaving(page, false);
  await confirm.click();
  await expect(confirm).toBeHidden();
  await expect(button(page, /어느 봄날/).first()).toContainText('불이 난 밤');
  // The order is counted from 0 within each scope: "first" is alone among the private events, and
  // "fire" now stands before "opening". The private event is sent along although nobody moved it.
  // The refused attempt isn't in the list.
  expect(await saved(page)).toEqual([
    {
      orderedEvents: [
        { id: 'first', order: 0 },
        { id: 'fire', order: 0 },
        { id: 'opening', order: 1 },
      ],
    },
  ]);
});

test('an event that is switched off for a room stays off, or comes back with a message', async ({
  page,
  service,
  signIn,
}) => {
  // This id belongs to none of the three events. It has to stay in the record when another one is
  // added.
  await service.patchRecord('chatbot-threads', threadId, { ignoredEventIds: ['elsewhere'] });
  await signIn();
  await keepEvents(page);
  await openScreen(page, 'ChatbotEventList', { chatbotId: 'okja', threadId });
  const applied = page.getByText('채팅방에 적용', { exact: true });
  await expect(applied).toHaveCount(3);

  // Goes the whole way through the menu, as the selection closes after each save. The press on the
  // checkbox reverses its state, so a second call would switch the event on again if the first had
  // succeeded.
  async function switchFire() {
    await button(page, '옵션').click();
    await button(page, '채팅방 적용 사건 관리').click();
    await page.getByRole('checkbox', { name: /불이 난 밤/ }).click();
    await button(page, '완료').click();
  }
  const ignored = async () => (await service.record('chatbot-threads', threadId)).ignoredEventIds;

  await service.fault({
    method: 'PUT',
    path: `/chatbot-threads/${threadId}`,
    times: 1,
    status: 400,
  });
  await switchFire();
  await expect(page.getByRole('alert')).toHaveText('저장하지 못했어요. 다시 시도해 주세요.');
  // After the refusal all three events count as applied again, and the record is unchanged.
  await expect(applied).toHaveCount(3);
  expect(await ignored()).toEqual(['elsewhere']);

  await switchFire();
  await expect(applied).toHaveCount(2);
  // The new id is added behind the one that was there before.
  await expect.poll(ignored).toEqual(['elsewhere', 'fire']);
});

test('a published situation is taken into a room, corrected and reported', async ({
  page,
  signIn,
}) => {
  await signIn();
  await page.waitForFunction('window.vantle');
  await page.evaluate(() => {
    const stage = Object.assign(window, { saved: [] as unknown[] });
    const script = (id: string, userId: string, summary: string) => ({
      id,
      userId,
      summary,
      chatbotId: 'miho',
      content: `${summary}. 그리고 비가 온다.`,
    });
    // One script belongs to the signed-in "demo" and one to somebody else. The test edits the
    // first and reports the second.
    const scripts = [script('own', 'demo', '편의점의 밤'), script('other', 'ao', '여우 불')];
    let isBroken = true;
    const { answer } = window.vantle!;
    answer('getChatbotScripts', async () => ({ chatbotScripts: structuredClone(scripts) }));
    answer('findChatbotScriptById', async (by: { scriptId: string }) => ({
      ...scripts.find(({ id }) => id === by.scriptId),
    }));
    answer('applyChatbotScript', async (by: object) => stage.saved.push(by));
    answer('createMiscReport', async () => {});
    // The first attempt fails before the summary is changed, so the list can show the new summary
    // only after the second one.
    answer('updateChatbotScript', async (by: { scriptId: string; summary: string }) => {
      if (isBroken) {
        isBroken = false;
        throw new Error('offline');
      }
      scripts.find(({ id }) => id === by.scriptId)!.summary = by.summary;
    });
  });
  await openScreen(page, 'ChatbotScriptList', room);

  await button(page, /여우 불/).click();
  await button(page, '상황 스크립트 추가하기').click();
  await expect(page.getByText('상황 스크립트를 적용했습니다.')).toBeVisible();
  // Compared before anything else is done, as this list takes only applied scripts, not
  // corrections or reports.
  expect(await saved(page)).toEqual([{ chatbotId: 'miho', scriptId: 'other', threadId }]);

  await button(page, /여우 불/).click();
  await button(page, '신고').click();
  await field(page, '신고').fill('광고예요');
  await button(page, '확인').click();
  await expect(page.getByText('신고가 접수되었습니다.')).toBeVisible();

  await button(page, /편의점의 밤/).click();
  await button(page, '편집').click();
  const summary = field(page, '한 줄 요약');
  const complete = button(page, '상황 편집 완료하기');
  await summary.fill('');
  await complete.click();
  await expect(page.getByText('한 줄 요약을 입력해주세요.')).toBeVisible();
  await summary.fill('편의점의 새벽');
  await complete.click();
  await expect(page.getByRole('alert').last()).toHaveText('잠시 후 다시 시도해 주세요.');
  await expect(summary).toHaveValue('편의점의 새벽');
  await complete.click();
  // The row is found by its new summary, so the list must have taken over the change.
  await expect(button(page, /편의점의 새벽/)).toBeVisible();
});

test('without the former service each screen says so at once and has a way out', async ({
  page,
  signIn,
}) => {
  await signIn();
  // Screens below the current one can still be in the page with their own back button. The last
  // one belongs to the screen on top.
  const back = button(page, '뒤로').last();
  const failure = page.getByRole('alert');

  await openScreen(page, 'ChatbotScriptList', room);
  await expect(page.getByText(/의 친구들이 공개해주신 상황으로/)).toBeVisible();
  await back.click();

  await openScreen(page, 'ChatbotScriptCreate', room);
  await field(page, '한 줄 상황').fill('비');
  // Without an answer the request must fail with a message, not leave people waiting for a script.
  await button(page, 'AI 도움으로 상황스크립트 초안 생성하기').click();
  await expect(failure).toHaveText('잠시 후 다시 시도해 주세요.');
  await back.click();

  await openScreen(page, 'ChatbotEventList', room);
  await expect(page.getByText(/아직 등록된 사건이 없습니다/)).toBeVisible();
  // No events could be loaded, so the count is 0, but the form for a new one still opens.
  await button(page, /나와의 사건.*\(0\/20\)/).click();
  await expect(field(page, '내용')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(field(page, '내용')).toBeHidden();

  await openScreen(page, 'ChatbotEventReorderScreen', { chatbotId: 'miho', type: 'private' });
  await expect(page.getByText('아직 아무것도 없어요.')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('사건 순서 편집')).toBeHidden();
  await back.click();
  await expect(page.getByRole('tablist')).toBeVisible();
  // No sign of loading may remain, as nothing will come to end it.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});
