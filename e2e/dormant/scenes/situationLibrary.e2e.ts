/*
 * Checks how people draft, write, publish and correct the situation of a chat room. Handlers in
 * the page answer the calls for drafts and published scripts and collect changes in
 * `window.saved`, whereas a situation written by hand goes to the record of the room in `service`.
 * The tests register their handlers before they open a screen, and the last one registers none, to
 * see the screens without answers. Refusals come once and are followed by a second attempt with
 * the same text.
 */
import type { Service } from '../../Service';
import { back, button, confirm, expect, openScreen, type Page, test } from '../../test';

/**
 * Texts of the list of published situations. They are in Korean, whatever the language of the
 * person is.
 */
const library = {
  empty: '의 친구들이 공개해주신 상황으로 채팅할 수 있어요!!',
  apply: '상황 스크립트 추가하기',
  applied: '상황 스크립트를 적용했습니다.',
  report: '신고',
  reported: '신고가 접수되었습니다.',
};

const threadId = 'room-miho';
const room = { chatbotId: 'miho', threadId };

/**
 * A string name matches any part of the label and ignores case, so "Situation script" also finds
 * "Write a situation script".
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name });

/** The changes that the page has received in place of the retired backend. */
const saved = (page: Page): Promise<unknown[]> => page.evaluate('window.saved');

test('the app drafts a situation, people change and send it, and a refused text stays in its field', async ({
  page,
  signIn,
}) => {
  await signIn();
  await page.waitForFunction('window.vantle');
  await page.evaluate(() => {
    // `write` does nothing until the screen starts to listen. The handler for listening then
    // replaces it, and the test uses it to send text into the screen.
    const stage = Object.assign(window, { saved: [] as unknown[], write: (_text: string) => {} });
    const subjects: string[] = [];
    let isBroken = true;
    const { answer } = window.vantle!;
    // `push` returns the new length, so the first subject gets the id "1". The lookup below
    // subtracts 1 to get back to index 0.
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
    // The draft stays pending and empty here, so its text can arrive only through the listener.
    answer('getChatbotGeneratedScript', async () => ({ status: 'PENDING', content: '' }));
    answer(
      'listenChatbotGeneratedScript',
      (_subject: string, _script: string, onChange: (script: object) => void) => {
        stage.write = (content) => onChange({ status: 'SUCCESS', content });
        return () => {};
      },
    );
    // The change is recorded before the refusal, so the refused attempt is in `saved` too. That is
    // why the test looks at the last entry.
    answer('updateChatbotGeneratedScript', async (change: object) => {
      stage.saved.push(change);
      if (!isBroken) return;
      isBroken = false;
      throw new Error('offline');
    });
  });
  await openScreen(page, 'ChatbotScriptCreate', room);

  const subject = field(page, 'Situation in one line');
  const generate = button(page, 'Draft a situation script with AI');
  await generate.click();
  await expect(page.getByText('Describe the situation in one line first')).toBeVisible();
  // One character more than the limit of 100.
  await subject.fill('a'.repeat(101));
  await generate.click();
  await expect(page.getByText('The one-line situation can be up to 100 characters')).toBeVisible();
  await subject.fill('Rain at the fair');
  await generate.click();

  const script = field(page, 'Write a situation script');
  // The field is locked while the draft is pending, so that people can't type into a text that is
  // about to arrive.
  await expect(script).not.toBeEditable();
  await page.evaluate("window.write('It rains at the fair.')");
  await expect(script).toHaveValue('It rains at the fair.');
  await script.fill('It rains at the fair. There is only one umbrella.');
  // A late update arrives after the person has edited the draft. It must not overwrite the edit,
  // which the checks after the first submit confirm.
  await page.evaluate("window.write('It snows at the fair.')");

  // The screen closes after this situation is sent, although the other tab has an unfinished text.
  await page.getByRole('tab', { name: 'Write it myself' }).click();
  // With a draft on the other tab, two fields can match this name, and `last()` picks the one of
  // this tab.
  await field(page, 'Situation script').last().fill('It snows');
  await page.getByRole('tab', { name: 'Write with AI' }).click();

  const submit = button(page, 'Save and chat');
  await submit.click();
  await expect(page.getByRole('alert')).toHaveText('Please try again in a moment');
  await expect(script).toHaveValue('It rains at the fair. There is only one umbrella.');
  await submit.click();
  await expect(page.getByText('Sending it to the chat room…')).toBeVisible();
  await expect(subject).toBeHidden();
  expect((await saved(page)).at(-1)).toEqual({
    chatbotId: 'miho',
    subjectId: '1',
    scriptId: '1-script',
    data: { sendToThread: true, content: 'It rains at the fair. There is only one umbrella.' },
  });
});

const situationOf = async (service: Service) =>
  (await service.record('chatbot-threads', threadId)).situationDescription;

test('a situation that the person writes alone reaches the room, and a refused one stays in its field', async ({
  page,
  service,
  signIn,
}) => {
  // A known starting value shows that the refused save has left the record alone.
  await service.patchRecord('chatbot-threads', threadId, { situationDescription: 'A sunny day' });
  await signIn();
  // This screen lies under the next one, and its heading shows at the end that the app has
  // returned to it.
  await openScreen(page, 'ChatbotThreadMemory', { threadId });
  await openScreen(page, 'ChatbotScriptCreate', room);
  // This text is left unfinished on purpose. The check for dialogs at the end depends on it.
  await field(page, 'Situation in one line').fill('Rain at the fair');
  const byHand = page.getByRole('tab', { name: 'Write it myself' });
  await byHand.click();
  const script = field(page, 'Situation script');
  const save = button(page, 'Chat in this situation');

  // Spaces alone count as an empty situation.
  await script.fill('  ');
  await save.click();
  await expect(page.getByText('Write a situation script first')).toBeVisible();
  // With 501 characters the warning has to appear while typing, without a press on the save
  // button.
  await script.fill('a'.repeat(501));
  await expect(page.getByText('Situations can be up to 500 characters')).toBeVisible();

  // The space at the end is deliberate: the text must survive the change of tabs, the refusal and
  // the save exactly as typed.
  await script.fill('A shower begins ');
  await page.getByRole('tab', { name: 'Write with AI' }).click();
  await byHand.click();
  await expect(script).toHaveValue('A shower begins ');

  await service.fault({
    method: 'PUT',
    path: `/chatbot-threads/${threadId}`,
    times: 1,
    status: 400,
  });
  await save.click();
  await expect(page.getByRole('alert')).toHaveText('Couldn’t save this. Please try again.');
  await expect(script).toHaveValue('A shower begins ');
  expect(await situationOf(service)).toBe('A sunny day');

  await save.click();
  await expect(page.getByText('Situation saved')).toBeVisible();
  await expect(script).toBeHidden();
  expect(await situationOf(service)).toBe('A shower begins ');
  // The first tab has an unfinished text. The app must not ask about it now, over the next screen.
  await expect(page.getByRole('heading', { name: 'Memories' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('people use a published situation in their room, report it, and correct their own', async ({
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
      content: `${summary}. And it rains.`,
    });
    const scripts = [
      script('own', 'demo', 'Night at the corner shop'),
      script('other', 'ao', 'Fox fire'),
    ];
    let isBroken = true;
    const { answer } = window.vantle!;
    // The page gets a copy, so the later change of a summary can't alter objects that it already
    // holds.
    answer('getChatbotScripts', async () => ({ chatbotScripts: structuredClone(scripts) }));
    // Spreading a script that was not found gives an empty object instead of an error.
    answer('findChatbotScriptById', async (by: { scriptId: string }) => ({
      ...scripts.find(({ id }) => id === by.scriptId),
    }));
    answer('applyChatbotScript', async (by: object) => stage.saved.push(by));
    answer('createMiscReport', async () => {});
    answer('updateChatbotScript', async (by: { scriptId: string; summary: string }) => {
      // The refusal comes before the summary changes, so the list keeps the old one until the
      // second attempt.
      if (isBroken) {
        isBroken = false;
        throw new Error('offline');
      }
      scripts.find(({ id }) => id === by.scriptId)!.summary = by.summary;
    });
  });
  await openScreen(page, 'ChatbotScriptList', room);

  await button(page, /Fox fire/).click();
  await button(page, library.apply).click();
  await expect(page.getByText(library.applied)).toBeVisible();
  // The whole list is compared, so applying the situation twice would fail here.
  expect(await saved(page)).toEqual([{ chatbotId: 'miho', scriptId: 'other', threadId }]);

  await button(page, /Fox fire/).click();
  await button(page, library.report).click();
  await field(page, library.report).fill('It is an advertisement');
  await confirm(page).click();
  await expect(page.getByText(library.reported)).toBeVisible();

  await button(page, /Night at the corner shop/).click();
  await button(page, 'Edit').click();
  const summary = field(page, 'One-line summary');
  const complete = button(page, 'Save changes');
  const text = field(page, 'Script');
  // The original text is kept and put back after the check for an empty script. The missing
  // summary is then the one thing left to complain about.
  const written = await text.inputValue();
  await text.fill(' ');
  await complete.click();
  await expect(page.getByText('Write a situation script first')).toBeVisible();
  await text.fill(written);
  await summary.fill('');
  await complete.click();
  await expect(page.getByText('Add a one-line summary')).toBeVisible();
  await summary.fill('Dawn at the corner shop');
  await complete.click();
  await expect(page.getByRole('alert').last()).toHaveText('Please try again in a moment');
  await expect(summary).toHaveValue('Dawn at the corner shop');
  await complete.click();
  await expect(button(page, /Dawn at the corner shop/)).toBeVisible();
});

test('without the retired backend, both screens say so at once and can be left', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'ChatbotScriptList', room);
  await expect(page.getByText(library.empty)).toBeVisible();
  await back(page).last().click();

  await openScreen(page, 'ChatbotScriptCreate', room);
  await field(page, 'Situation in one line').fill('Rain');
  await button(page, 'Draft a situation script with AI').click();
  await expect(page.getByRole('alert')).toHaveText('Please try again in a moment');
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await back(page).last().click();
  // The typed line is unfinished text, so the app asks before it closes the screen.
  await button(page, 'Leave').click();
  await expect(page.getByRole('tablist')).toHaveCount(1);
  await expect(field(page, 'Situation in one line')).toBeHidden();
});
