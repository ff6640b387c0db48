import { expect, type Locator, type Page, test as base } from '@playwright/test';
import { writeFile } from 'node:fs/promises';

import type { RetiredAnswers } from '../src/api/retired/RetiredAnswers';
import { chinese } from './chinese';
import { speak } from './englishSeeds';
import { Service } from './Service';

/** The names that a browser has for the languages of the service. */
const locales = { en: 'en-US', ko: 'ko-KR', zh_CN: 'zh-CN' };

export type Scenario = {
  service: Service;
  /** The language of the browser, and of the accounts `demo`, `newcomer` and `minor`. */
  language: keyof typeof locales;
  /** Opens the app for the first time, agrees to the terms, and signs an account in. */
  signIn: (account?: string) => Promise<void>;
  /**
   * Whether the app introduces the minor mode at its first start. This would cover the chats, so
   * most scenarios leave it out.
   */
  introducesMinorMode: boolean;
  /**
   * Whether the app shows its tooltips. A tooltip covers the screen until a tap closes it, so most
   * scenarios leave them out.
   */
  showsTips: boolean;
  /**
   * In some cases nobody knows how the real service answers. There the service can answer in two
   * ways, and the app has to work with both.
   */
  manner: 'usual' | 'hard';
};

export { expect, type Page };

async function openSignedIn(page: Page, service: Service, account: string) {
  await service.sdk('login', { answer: { account } });
  await page.goto(service.address);
  await page.getByRole('button', { name: chinese.agree }).click();
}

type Screens = ReactNavigation.RootParamList;

/** Opens any screen, as soon as the app has drawn its tabs. */
export async function openScreen<Name extends keyof Screens>(
  page: Page,
  name: Name,
  params?: Screens[Name],
) {
  await page.getByRole('tablist', { includeHidden: true }).waitFor({ state: 'attached' });
  await page.evaluate(`vantle.open(${JSON.stringify(name)}, ${JSON.stringify(params)})`);
}

/** Opens a link in the app, as the phone would. */
export const followLink = (page: Page, link: string) =>
  page.evaluate((to) => window.vantle?.link(to), link);

/** Tells the app that the person has left it ("hidden") or has come back to it ("visible"). */
export const showApp = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** Puts the phone's clock back by a day, as a person or the network may do. */
export const putClockBack = (page: Page) =>
  page.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() - 86_400_000;
  });

/**
 * Gives the app enough time for something that must not happen. The page's own clock measures this
 * time, because a busy machine slows it down together with the app.
 */
export const letTimePass = (page: Page, milliseconds: number) =>
  page.evaluate((time) => new Promise<void>((resolve) => setTimeout(resolve, time)), milliseconds);

/**
 * Stops the page's clock, so that a slow machine takes no time. `page.clock.runFor` moves it on, and
 * `page.clock.resume` lets it run again.
 */
export async function stopClock(page: Page) {
  await page.clock.install();
  // The clock can only be stopped at a time in the future, so this minute passes at once.
  await page.clock.pauseAt(Date.now() + 60_000);
}

/**
 * Moves the page's clock on in steps, until something shows. Requests are answered in real time
 * between the steps. Call `page.clock.install()` before.
 */
export const passTimeUntil = (page: Page, shows: () => Promise<void>) =>
  expect(async () => {
    await page.clock.runFor(2_000);
    await shows();
    // A toast is visible for a short time only. With longer pauses it would come and go between two
    // steps.
  }).toPass({ intervals: [100] });

/** Waits until the app gives up a change that gets no answer, and says that it is not confirmed. */
export const untilUnconfirmed = (page: Page) =>
  passTimeUntil(page, () =>
    expect(page.getByRole('alert')).toHaveText(
      'Not confirmed yet. Please check again in a moment.',
      { timeout: 100 },
    ),
  );

/** Waits until a dialog accepts taps. It ignores them for a moment after it has opened. */
export async function letDialogSettle(page: Page) {
  await page.getByRole('dialog').last().waitFor();
  await letTimePass(page, 500);
}

/**
 * Waits until the phone has stored a text that is being typed. This happens a moment after the last
 * letter, and nobody closes an app that fast.
 */
export const untilStored = (page: Page, text: string, keysBeginWith = '') =>
  expect
    .poll(() =>
      page.evaluate(
        (start) =>
          Object.entries(localStorage)
            .filter(([key]) => key.startsWith(start))
            .join(),
        keysBeginWith,
      ),
    )
    .toContain(text);

export async function tapBesideDialog(page: Page) {
  await letDialogSettle(page);
  await page.mouse.click(5, 40);
}

/** Finds a button in the whole page, or in a part of it. */
export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name });

/**
 * Buttons that many screens have. Only this file has their names, so a new name changes one line.
 * Some names also say what the button belongs to, such as "Menu: Hannah".
 */
const named = (name: string) => (within: Page | Locator) =>
  button(within, new RegExp(`^${name}(:|$)`));
export const back = named('Back');
export const cancel = named('Cancel');
export const close = named('Close');
export const confirm = named('OK');
export const done = named('Done');
export const logOut = named('Sign out');
export const menu = named('Menu');
export const remove = named('Delete');
export const retry = named('Try again');
export const save = named('Save');
export const sendButton = named('Send');
export const startChat = named('Chat');

export const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name, exact: true });

/** The answer that an operation of the retired backend gave. */
export type Answer<Name extends keyof RetiredAnswers> = NonNullable<RetiredAnswers[Name]>;

/** Lets operations of the retired backend answer again, each with the given value. */
export async function answer(page: Page, answers: RetiredAnswers) {
  await page.waitForFunction('window.vantle');
  for (const [operation, value] of Object.entries(answers)) {
    await page.evaluate(`vantle.answer(${JSON.stringify(operation)}, ${JSON.stringify(value)})`);
  }
}

/**
 * Lets an operation of the retired backend answer late: only when the returned function is called.
 */
export async function answerLater<Name extends keyof RetiredAnswers>(
  page: Page,
  operation: Name,
  value: Answer<Name>,
) {
  await page.waitForFunction('window.vantle');
  await page.evaluate(
    ([name, late]) => {
      const time = new Promise<void>((come) => Object.assign(window, { answerNow: come }));
      window.vantle?.answer(name, () => time.then(() => late));
    },
    [operation, value] as const,
  );
  return () => page.evaluate('answerNow()');
}

/** Lets an operation of the retired backend fail, like a request that gets no answer. */
export async function fail(page: Page, operation: keyof RetiredAnswers) {
  await page.waitForFunction('window.vantle');
  await page.evaluate(
    (name) =>
      window.vantle?.answer(name, async () => {
        throw new Error('no answer');
      }),
    operation,
  );
}

/**
 * Makes the storage say that the person has already seen these introductions. It runs in the page.
 * It writes nothing into the storage, since a sign-out would delete that.
 */
function markAsSeen(seen: Readonly<Record<string, string>>) {
  const read = Storage.prototype.getItem;
  Storage.prototype.getItem = function getItem(key) {
    return seen[key] ?? read.call(this, key);
  };
}

/** Each worker has its own service, which is reset before each scenario. */
export const test = base.extend<Scenario, { workerService: Service }>({
  workerService: [
    async ({}, use) => {
      const service = await Service.start();
      await use(service);
      await service.stop();
    },
    // When many workers start at once, this may take longer than a scenario is given.
    { scope: 'worker', timeout: 180_000 },
  ],

  language: ['en', { option: true }],
  locale: ({ language }, use) => use(locales[language]),

  manner: ['usual', { option: true }],

  service: async ({ workerService, language, manner }, use, testInfo) => {
    await workerService.reset();
    await speak(workerService, language);
    if (manner !== 'usual') await workerService.configure({ manner });
    await use(workerService);
    if (testInfo.status === testInfo.expectedStatus) return;
    const requests = await workerService.requests().catch(() => []);
    await writeFile(testInfo.outputPath('requests.json'), JSON.stringify(requests, null, 2));
    // Playwright prints short texts in its output, beside the path of the screenshot.
    const last = requests.filter(({ path }) => !path.startsWith('/static/')).slice(-6);
    await testInfo.attach('the last requests; all are in requests.json beside the screenshot', {
      body: last.map(({ method, path, status }) => `${method} ${path} ${status}`).join('\n'),
      contentType: 'text/plain',
    });
  },

  introducesMinorMode: [false, { option: true }],
  showsTips: [false, { option: true }],

  context: async ({ context, introducesMinorMode, showsTips }, use) => {
    await context.addInitScript(markAsSeen, {
      ...(!introducesMinorMode && { restrictedModeModalShown: 'true' }),
      ...(!showsTips && { '@onboarding_tooltips_shown': '["character-origin-selector"]' }),
    });
    // If a row fails, its list is shown without it, and the scenario might not notice.
    const failedRows: string[] = [];
    context.on('console', (message) => {
      if (message.text().startsWith('A row failed')) failedRows.push(message.text());
    });
    await use(context);
    expect(failedRows).toEqual([]);
  },

  signIn: async ({ page, service }, use) => {
    await use((account = 'demo') => openSignedIn(page, service, account));
  },
});
