import {
  cancelled,
  createWorld,
  jam,
  pending,
  second,
  type World,
} from '@/testing/purchases/createWorld';
import { showApp } from '@/testing/showApp';

import type { IAPProduct } from './contract';

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * second);

const offer: IAPProduct = { ...jam, id: 'offer', limitType: 'firstTime' };

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const signInAfter = (seconds: number) => () =>
  new Promise<boolean>((resolve) => setTimeout(resolve, seconds * second, true));

const credited = (seconds: number, pointAmount = 100) => ({
  credit: { after: seconds, pointAmount },
});

const slowLine = { order: { value: pending, after: 5 }, depositsAnswer: { after: 6 } };

const cases: [name: string, state: Partial<World>, payments: number, told: string[]][] = [
  ['paid, with the jam at once', credited(0), 1, ['bought']],
  ['paid, with the jam a minute later', credited(60), 1, ['bought']],
  ['the limit is used up', { order: { error: 'IAP_ORDER_LIMIT_EXCEEDED' } }, 0, ['limitUsedUp']],
  ['the order is refused', { order: { error: 'BAD_REQUEST' } }, 0, ['failed']],
  ['the order is not pending', { order: { value: { ...pending, status: 'PAID' } } }, 0, ['failed']],
  ['the order has no token', { order: { value: { status: 'PENDING' } } }, 0, ['failed']],
  ['the order comes late', { order: { value: pending, after: 10 } }, 1, ['bought']],
  ['the order comes too late', { order: { value: pending, after: 50 } }, 0, ['failed']],
  ['no answer to the order', { order: { error: 'Network request failed' } }, 0, ['failed']],
  ['cancelled', { payment: { error: cancelled, after: 5 } }, 1, ['failed']],
  [
    'cancelled, while another phone buys the same',
    { payment: { error: cancelled, after: 5 }, ...credited(4) },
    1,
    ['unconfirmed'],
  ],
  [
    'cancelled, while other jam comes',
    { payment: { error: cancelled, after: 5 }, ...credited(4, 10) },
    1,
    ['failed'],
  ],
  [
    'cancelled, and the deposits cannot be read',
    { payment: { error: cancelled }, depositsAnswer: { error: 'HTTP 500' } },
    1,
    ['failed'],
  ],
  [
    'paid, though the SDK says cancelled',
    { payment: { error: cancelled, after: 5 }, ...credited(100) },
    1,
    ['failed', 'bought'],
  ],
  ['the payment has no answer', { payment: { value: null } }, 1, ['unconfirmed']],
  ['the payment has an empty answer', { payment: { value: {} } }, 1, ['unconfirmed']],
  [
    'the payment says that it failed',
    { payment: { value: { success: false } } },
    1,
    ['unconfirmed'],
  ],
  ['an error, and the jam at once', { payment: { error: 'lost' }, ...credited(0) }, 1, ['bought']],
  [
    'an error, and the jam 9 s later, on a slow line',
    { ...slowLine, payment: { error: 'lost' }, ...credited(9) },
    1,
    ['unconfirmed', 'bought'],
  ],
  [
    'an error, and other jam',
    { payment: { error: 'lost' }, ...credited(9, 10) },
    1,
    ['unconfirmed'],
  ],
  [
    'an error, and nobody knows what came before',
    { payment: { error: 'lost', after: 4 }, depositsAnswer: { after: 9 }, ...credited(0) },
    1,
    ['unconfirmed'],
  ],
  ['the payment is never answered', { payment: undefined }, 1, ['unconfirmed']],
  ['never answered, but the jam has come', { payment: undefined, ...credited(9) }, 1, ['bought']],
  [
    'paid after the limit',
    { payment: { value: true, after: 90 }, ...credited(90) },
    1,
    ['unconfirmed', 'bought'],
  ],
  [
    'cancelled after the limit',
    { payment: { error: cancelled, after: 90 } },
    1,
    ['unconfirmed', 'failed'],
  ],
  [
    'cancelled after the limit, though the jam has come',
    { payment: { error: cancelled, after: 90 }, ...credited(70) },
    1,
    ['unconfirmed', 'bought'],
  ],
  [
    'an error after the limit',
    { payment: { error: 'lost', after: 90 }, ...credited(95) },
    1,
    ['unconfirmed', 'unconfirmed', 'bought'],
  ],
  ['paid just before the limit', { payment: { value: true, after: 56 } }, 1, ['bought']],
];

test.each(cases)('%s', async (_name, state, payments, told) => {
  const world = Object.assign(createWorld(), state);
  void world.press();
  await pass(61);
  expect(world.covers).toBe(0);
  await pass(60);
  expect(world).toMatchObject({ payments, told });
  expect(world.refreshes).toBeGreaterThan(0);

  // The next press starts a new purchase.
  Object.assign(world, { order: { value: pending }, payment: { value: true }, told: [] });
  void world.press();
  await pass(10);
  expect(world).toMatchObject({ payments: payments + 1, told: ['bought'], covers: 0 });
});

test.each([
  ['on one product', jam, jam],
  ['on two products', jam, { ...jam, id: 'other' }],
  ['on two products with a question before', offer, jam],
])('two presses in one moment %s are one purchase', async (_name, first, other) => {
  const world = createWorld();
  void world.press(first);
  void world.press(other);
  await pass(10);
  expect(world).toMatchObject({ payments: 1, told: ['bought'] });
});

test('people who decline the first purchase, or have used up a limit, order nothing', async () => {
  const world = Object.assign(createWorld(), { agrees: async () => false });
  void world.press(offer);
  await pass(1);
  void world.press({ ...jam, isLimited: true });
  await pass(1);
  expect(world).toMatchObject({ payments: 0, told: [], refreshes: 0 });
});

test("a long sign-in before a payment does not use up the payment's minute, or lock anybody out", async () => {
  const world = Object.assign(createWorld(), { payment: { value: true, after: 50 } });
  world.signIn = signInAfter(100);
  void world.press();
  await pass(9);
  expect(world.covers).toBe(1);
  await pass(90);
  expect(world.covers).toBe(0);
  void world.press();
  await pass(55);
  expect(world).toMatchObject({ payments: 1, told: ['busy', 'bought'] });

  world.signIn = async () => false;
  void world.press();
  await pass(1);
  expect(world).toMatchObject({ payments: 1, told: ['busy', 'bought', 'failed'] });
});

test('a press without an order does not count as a purchase if the person closes the reason unread', async () => {
  const world = createWorld();
  world.order = { error: 'IAP_ORDER_LIMIT_EXCEEDED' };
  world.readsWhy = false;
  const isMade = world.press();
  await pass(1);
  expect(await isMade).toBe(false);
});

test('the SDK opens as soon as there is an order, however long the history takes', async () => {
  const world = Object.assign(createWorld(), { payment: undefined });
  world.depositsAnswer = { after: 2 };
  void world.press();
  await pass(0);
  expect(world.payments).toBe(1);
  // The history came while the dialog was open, but it still shows which jam is new.
  await pass(3);
  world.earn(100);
  await pass(60);
  expect(world.told).toEqual(['bought']);
});

test('if the SDK is silent, jam ends the waiting, unless it may belong to an earlier purchase', async () => {
  const world = Object.assign(createWorld(), { payment: undefined, ...credited(9) });
  void world.press();
  await pass(13);
  expect(world).toMatchObject({ told: ['bought'], covers: 0 });

  Object.assign(world, { payment: { error: 'lost' }, credit: undefined });
  void world.press();
  await pass(5);
  Object.assign(world, { payment: undefined, ...credited(9) });
  void world.press();
  await pass(50);
  expect(world).toMatchObject({ told: ['bought', 'unconfirmed'], covers: 1 });
});

test('after a refused payment, jam belongs to the next payment, but much later to neither', async () => {
  const world = Object.assign(createWorld(), { payment: { error: cancelled } });
  void world.press();
  await pass(5);
  Object.assign(world, { payment: { error: 'lost' }, ...credited(0) });
  void world.press();
  await pass(5);
  expect(world.told).toEqual(['failed', 'bought']);
  await pass(120);
  world.earn(100);
  await pass(5);
  expect(world.told).toHaveLength(2);
});

test('when the connection comes back, the person reads the result of a purchase', async () => {
  const world = createWorld();
  world.payment = { error: 'lost', after: 5 };
  void world.press();
  await pass(4);
  world.depositsAnswer = { error: 'Network request failed' };
  world.deposits.unshift({ id: 'paid', pointAmount: 100 });
  await pass(600);
  expect(world).toMatchObject({ told: ['unconfirmed'], covers: 0 });
  world.tellBalance();
  await pass(1);
  world.depositsAnswer = {};
  await pass(10);
  expect(world.told).toEqual(['unconfirmed', 'bought']);
  world.earn(100);
  await pass(60);
  expect(world.told).toHaveLength(2);
});

test('the person reads about the jam, even if the phone changed its clock during the purchase', async () => {
  const world = createWorld();
  Object.assign(world, {
    payment: { error: 'lost' },
    ...credited(30),
    depositsAnswer: { after: 1 },
  });
  void world.press();
  jest.setSystemTime(Date.now() + 86_400 * second);
  await pass(40);
  expect(world.told).toEqual(['unconfirmed', 'bought']);
});

test('the time in a payment app does not count for the jam of a refused payment', async () => {
  const world = Object.assign(createWorld(), { payment: { error: cancelled, after: 5 } });
  void world.press();
  await pass(1);
  showApp('background');
  await pass(600);
  showApp('active');
  await pass(3);
  world.earn(100);
  await pass(1);
  expect(world.told).toEqual(['failed', 'bought']);
});

test('people who sign out before a purchase is confirmed read nothing more about it', async () => {
  const world = Object.assign(createWorld(), { payment: { error: 'lost' } });
  void world.press();
  await pass(5);
  world.endSession();
  world.earn(100);
  await pass(60);
  expect(world.told).toEqual(['unconfirmed']);
});

test('each deposit belongs to one purchase, beginning with the oldest', async () => {
  const world = createWorld();
  // The first purchase is paid, but its jam only comes while the next one begins.
  void world.press();
  await pass(1);
  world.payment = { error: 'lost', after: 5 };
  void world.press();
  await pass(4);
  world.earn(100);
  await pass(10);
  void world.press();
  await pass(10);
  expect(world.told).toEqual(['bought', 'unconfirmed', 'unconfirmed']);
  world.earn(100);
  await pass(1);
  expect(world.told).toHaveLength(4);
  // The person cancels the last purchase, but meanwhile the jam of the one before comes.
  world.payment = { error: cancelled, after: 5 };
  void world.press();
  await pass(4);
  world.earn(100);
  await pass(10);
  expect(world.told.slice(3)).toEqual(['bought', 'bought', 'failed']);
});

test.each<[string, Partial<World>]>([
  ['while the SDK asks', credited(1)],
  ['a minute later', credited(60)],
  ['while nobody knows what came before', { ...credited(9), depositsAnswer: { after: 9 } }],
])('each purchase is reported once, also after an unclear payment: jam %s', async (_, state) => {
  const world = createWorld();
  world.payment = { error: 'lost' };
  void world.press();
  await pass(10);
  Object.assign(world, { payment: { value: true, after: 5 }, ...state });
  void world.press();
  await pass(20);
  world.depositsAnswer = {};
  await pass(100);
  expect(world.told).toEqual(['unconfirmed', 'bought']);

  // The first payment was made after all.
  world.earn(100);
  await pass(10);
  expect(world.told).toEqual(['unconfirmed', 'bought', 'bought']);
});

test('the jam of an offer is found among the deposits by its higher amount', async () => {
  const world = createWorld();
  Object.assign(world, { payment: { error: 'lost' }, ...credited(0, 300) });
  void world.press(offer);
  await pass(10);
  expect(world.told).toEqual(['bought']);
});

test.each([
  ['while they are signed in at the publisher', 0.5, 0],
  ['before the order is made', 2, 0],
  ['while the SDK asks', 5, 1],
])('a sign-out %s ends a purchase, and the next can begin', async (_name, at, payments) => {
  const world = Object.assign(createWorld(), { payment: undefined });
  world.signIn = signInAfter(1);
  world.order = { value: pending, after: 2 };
  void world.press();
  await pass(at);
  world.endSession();
  await pass(0);
  expect(world).toMatchObject({ payments, told: [], refreshes: 0, covers: 0 });

  // Even if the same person signs in again, the order of their last session is not paid.
  Object.assign(world, { person: 'demo', payment: { value: true } });
  void world.press();
  await pass(10);
  expect(world).toMatchObject({ payments: payments + 1, told: ['bought'] });
});
