import type { Request } from '@playwright/test';

import { chinese } from '../chinese';
import type { Service } from '../Service';
import { pickPicture } from '../steps/pickPicture';
import {
  button,
  confirm,
  done,
  expect,
  heading,
  menu,
  openScreen,
  type Page,
  passTimeUntil,
  test,
  untilUnconfirmed,
} from '../test';

type Person = { page: Page; service: Service };
type User = { nickname?: string; profileUrl?: string };
type Change = {
  /** The request that makes the change. */
  method: string;
  path: string;
  /** Makes the change on the screen, and waits until the app says that it is done. */
  make: (person: Person) => Promise<unknown>;
  /** Whether the service has the change. */
  made: (service: Service) => Promise<unknown>;
};

/** After each start, the app reports its version. This changes the same record as a new nickname. */
const isReport = (request: Request) =>
  request.method() === 'PUT' && request.url().includes('/users/');

const field = (page: Page, name: string) => page.getByRole('textbox', { name });

async function typePins(page: Page, ...pins: string[]) {
  for (const pin of pins) {
    await expect(page.getByRole('textbox')).toHaveValue('');
    await page.keyboard.type(pin);
  }
}

const changes: Record<string, Change> = {
  'a new nickname': {
    method: 'PUT',
    path: '/users',
    async make({ page }) {
      await openScreen(page, 'EditProfile');
      await field(page, 'Nickname').fill('New Hannah');
      await done(page).click();
      await expect(done(page)).toBeHidden();
    },
    made: async (service) =>
      (await service.record<{ nickname: string }>('users', 'demo')).nickname === 'New Hannah',
  },
  'a new picture': {
    method: 'PUT',
    path: '/uploads',
    async make({ page }) {
      await openScreen(page, 'EditProfile');
      await pickPicture(page);
      await done(page).click();
      await expect(done(page)).toBeHidden();
    },
    made: async (service) =>
      (await service.record<User>('users', 'demo')).profileUrl?.includes('/uploads/') === true,
  },
  'a block': {
    method: 'POST',
    path: '/content-blocks',
    async make({ page }) {
      await openScreen(page, 'ChatbotSocialProfile', { chatbotId: 'vex' });
      await menu(page).click();
      for (let question = 1; question <= 2; question += 1) {
        await page.getByRole('dialog').getByRole('button', { name: 'Block character' }).click();
      }
      await expect(heading(page, 'You’ve blocked this character')).toBeVisible();
    },
    made: async (service) => (await service.records('content-blocks')).length === 1,
  },
  'a new PIN': {
    method: 'POST',
    path: '/me/restricted-mode/password',
    async make({ page, service }) {
      await service.putRecord('restricted-mode-pins', 'demo', { pin: '1234' });
      await service.patchRecord('users', 'demo', { restrictedModePasswordHash: 'set' });
      await page.reload();
      await openScreen(page, 'RestrictedModePasswordRegister');
      await typePins(page, '1234', '5678', '5678');
      await expect(page.getByText(chinese.pinIsSaved)).toBeVisible();
    },
    made: async (service) =>
      (await service.record<{ pin: string }>('restricted-mode-pins', 'demo')).pin === '5678',
  },
  'a real name': {
    method: 'PUT',
    path: '/me/identity',
    async make({ page, service }) {
      await service.patchRecord('users', 'demo', { identity: undefined });
      await page.reload();
      await openScreen(page, 'Settings');
      await button(page, 'Identity verification').click();
      await button(page, '18 or older').click();
      await expect(page.getByText('Verified')).toBeVisible();
    },
    made: async (service) =>
      (await service.record<{ identity?: object }>('users', 'demo')).identity !== undefined,
  },
  'the end of an account': {
    method: 'DELETE',
    path: '/me',
    async make({ page, service }) {
      // Without this, a live event would tell the app that the account is gone, so the lost answer
      // would not matter.
      await service.realtime('down');
      await service.sdk('login', { answer: { account: 'demo' } });
      await openScreen(page, 'AccountWithdrawal');
      await page.getByRole('textbox').fill('Hannah');
      await confirm(page).click();
      await expect(
        page.getByRole('dialog', { name: 'Your account has been deleted' }),
      ).toBeVisible();
    },
    made: async (service) =>
      (await service.record<{ deletedAt?: number }>('users', 'demo')).deletedAt !== undefined,
  },
};

for (const [name, { method, path, make, made }] of Object.entries(changes)) {
  test(`${name} is saved without an error message, although answers are lost`, async ({
    page,
    service,
    signIn,
  }) => {
    // The answer to the report must not be the one that gets lost.
    const reported = page.waitForResponse((answer) => isReport(answer.request()));
    await signIn();
    await reported;
    // Browsers repeat a request by themselves when a connection breaks. So answers are lost until
    // the app itself has missed one.
    const isMissed = page.waitForEvent(
      'requestfailed',
      (request) => request.method() === method && request.url().includes(path),
    );
    await service.fault({ method, path, cut: 'after' });
    await Promise.all([make({ page, service }), isMissed.then(() => service.clearFaults())]);
    expect(await page.getByRole('alert').count()).toBe(0);
    expect(await made(service)).toBe(true);
  });
}

test('a new nickname is saved while the report of the app version gets no answer', async ({
  page,
  service,
  signIn,
}) => {
  await service.fault({ method: 'PUT', path: '/users', delayMs: 600_000, times: 1 });
  const reported = page.waitForRequest(isReport);
  await signIn();
  await reported;
  await expect.poll(() => service.requests('PUT', '/users')).toHaveLength(1);
  await changes['a new nickname']?.make({ page, service });
});

test('a change that never gets an answer is "not confirmed", and its form keeps the text', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  await signIn();
  await openScreen(page, 'EditProfile');
  await field(page, 'Nickname').fill('New Hannah');
  await service.fault({ cut: 'after' });
  await done(page).click();
  await untilUnconfirmed(page);
  await expect(field(page, 'Nickname')).toHaveValue('New Hannah');
});

test('if an older nickname reaches the service late, the app sends the newer one again', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  const reported = page.waitForResponse((answer) => isReport(answer.request()));
  await signIn();
  await reported;
  async function rename(nickname: string) {
    await openScreen(page, 'EditProfile');
    await field(page, 'Nickname').fill(nickname);
    await done(page).click();
    await passTimeUntil(page, () => expect(done(page)).toBeHidden({ timeout: 100 }));
  }
  const sent = async () => {
    const [, ...changes] = await service.requests('PUT', '/users');
    return changes.map(({ body }) => (body as User).nickname);
  };
  // This request gets no answer. After a while the phone gives it up, and sends it again.
  await service.fault({ method: 'PUT', path: '/users', delayMs: 600_000, times: 1 });
  await rename('First name');
  await rename('Second name');
  expect(await sent()).toEqual(['First name', 'First name', 'Second name']);

  await service.clearFaults();
  await expect.poll(sent).toEqual(['First name', 'First name', 'Second name', 'Second name']);
  await expect
    .poll(async () => (await service.record<User>('users', 'demo')).nickname)
    .toBe('Second name');
});

test('on a dead line the app says that the connection is unstable, and the back key ends the waiting', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  await signIn('newcomer');
  await openScreen(page, 'ChatbotSocialProfile', { chatbotId: 'vex' });
  await menu(page).click();
  const block = page.getByRole('dialog').getByRole('button', { name: 'Block character' });
  await block.click();
  await service.fault({ method: 'POST', path: '/content-blocks', cut: 'before' });
  await block.click();
  const note = page.getByRole('progressbar', { name: /The connection is unstable/ });
  await passTimeUntil(page, () => expect(note).toBeVisible({ timeout: 100 }));
  await page.keyboard.press('Escape');
  await untilUnconfirmed(page);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});

test('during a long upload the app says so, and the back key ends only the upload', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  const visible = (isFollowRelationVisible: boolean) => ({
    privacySettings: { isFollowRelationVisible },
  });
  await service.patchRecord('users', 'demo', visible(true));
  await signIn();
  // This earlier change gets no answer, and the app repeats it in the background. The back key must
  // not end it.
  await openScreen(page, 'Gallery', { section: 'Own record' });
  await service.fault({ method: 'PUT', path: '/users', cut: 'before' });
  await page.getByRole('switch', { name: 'Show follow info' }).click();
  await openScreen(page, 'EditProfile');
  await pickPicture(page);
  await service.fault({ method: 'PUT', path: '/uploads', delayMs: 600_000 });
  await done(page).click();
  const note = page.getByRole('progressbar', { name: /Press back/ });
  await passTimeUntil(page, () => expect(note).toBeVisible({ timeout: 100 }));
  await expect(note).toHaveAccessibleName(/Still uploading the image/);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('alert')).toHaveText('Couldn’t upload the image');
  await service.clearFaults();
  await page.clock.runFor(3_000);
  await expect.poll(() => service.record('users', 'demo')).toMatchObject(visible(false));
  await done(page).click();
  await expect(done(page)).toBeHidden();
});

test('a change that is made offline fails at once with "No internet connection"', async ({
  page,
  context,
  service,
  signIn,
}) => {
  // The report fails here, and the nickname must not wait for it.
  await service.fault({ method: 'PUT', path: '/users', cut: 'before' });
  const reported = page.waitForEvent('requestfailed', isReport);
  await signIn();
  await reported;
  await openScreen(page, 'EditProfile');
  await field(page, 'Nickname').fill('New Hannah');
  await context.setOffline(true);
  await done(page).click();
  await expect(page.getByRole('alert')).toHaveText('No internet connection');
});
