// Without `pure`, the library would end the app after the first test.
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native/pure';

import { navigationRef } from '@/app/navigationRef';
import { queryClient } from '@/app/queryClient';

import { Service } from '../../e2e/Service';
import { layOut, plugIn } from './phone';

// Lottie's native view does not exist in a test.
jest.mock('lottie-react-native', () => 'LottieView');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Otherwise screens with unsaved work ask before they close, and stay open under the next one.
  usePreventRemove() {},
}));

type Drawn = ReturnType<typeof screen.toJSON> | string;

/** Finds texts outside of a `Text`. Each of them would crash the app on a phone. */
function looseTexts(drawn: Drawn | Drawn[], parent = ''): string[] {
  if (!drawn) return [];
  if (Array.isArray(drawn)) return drawn.flatMap((each) => looseTexts(each, parent));
  if (typeof drawn === 'string') return parent === 'Text' ? [] : [`"${drawn}" in ${parent}`];
  return looseTexts(drawn.children ?? [], drawn.type);
}

/**
 * Finds lists inside another scrolling view. Without `nestedScrollEnabled`, that view takes all
 * swipes.
 */
function stuckLists(drawn: Drawn | Drawn[], isInside = false): string[] {
  if (!drawn || typeof drawn === 'string') return [];
  if (Array.isArray(drawn)) return drawn.flatMap((each) => stuckLists(each, isInside));
  const { type, props, children } = drawn;
  const scrolls = type === 'RCTScrollView' && !props.horizontal;
  const own =
    scrolls && isInside && !props.nestedScrollEnabled
      ? [JSON.stringify(props.contentContainerStyle)]
      : [];
  return [...own, ...stuckLists(children ?? [], isInside || scrolls)];
}

const patience = { timeout: 30_000, interval: 5 };

/** Waits until there is an element with this text or label. */
export const appears = (text: string) =>
  waitFor(() => {
    layOut(screen.root);
    const found = screen.queryByText(text) ?? screen.queryByLabelText(text);
    if (!found) throw new Error(`"${text}" does not appear`);
    return found;
  }, patience);

export const press = async (text: string) => fireEvent.press(await appears(text));

export const write = async (field: string, text: string) =>
  fireEvent.changeText(await appears(field), text);

/** What went wrong since the last test. */
const faults: string[] = [];
const note = (...words: unknown[]) => faults.push(words.join(' '));

/** Waits until everything on the screen has loaded, and looks at what is drawn. */
export async function settle() {
  await waitFor(() => {
    // Within `act`, React draws at once, and new components begin to load their data.
    act(() => layOut(screen.root));
    const loading = queryClient.getQueryCache().findAll({ fetchStatus: 'fetching' });
    expect(loading.map(({ queryKey }) => queryKey)).toEqual([]);
  }, patience);
  looseTexts(screen.toJSON()).forEach((text) => note('outside of Text stands', text));
  stuckLists(screen.toJSON()).forEach((style) => note('no swipe scrolls the list', style));
}

export async function openScreen(name: string, params?: object) {
  await act(async () => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } }));
  await settle();
  expect(navigationRef.getCurrentRoute()?.name).toBe(name);
}

/** Opens each screen in a test of its own. */
export const testScreens = (screens: Partial<ReactNavigation.RootParamList>) =>
  test.each(Object.entries(screens))('%s opens', openScreen);

/**
 * Runs the app as on a phone, with the service on this machine, and signs a person in. Scenarios run
 * in a browser, so they never load a file that has a `.web` twin.
 *
 * Loading the app takes the longest, so all tests of a file share it. Each begins at the list of
 * chats, and fails if the app has reported an error.
 */
export function runApp() {
  let service: Service;

  beforeAll(async () => {
    service = await Service.start();
    plugIn(service.port);
    // Here, time passes by itself and React draws when it wants to, as on a phone.
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
    Object.assign(console, { error: note, warn() {}, info() {} });
    queryClient.getQueryCache().config.onError = (error, { queryKey }) => {
      if (error instanceof TypeError) note(JSON.stringify(queryKey), error.message);
    };
    await service.sdk('login', { answer: { account: 'demo' } });

    // Imported here and not above, since the app calls the service as soon as it is imported.
    const { App } = await import('@/app/App');
    await import('@/app/lazyScreens');
    render(<App />);
    await press('已阅读并同意');
    await press('我知道了');
    await settle();
  }, 600_000);

  afterEach(async () => {
    navigationRef.goBack();
    // A screen may never finish loading.
    await queryClient.cancelQueries();
    expect(faults.splice(0)).toEqual([]);
  });

  afterAll(async () => {
    screen.unmount();
    queryClient.clear();
    await service.stop();
    // The connection of live updates stays open for one more second, in case another screen needs it.
    await new Promise((resolve) => setTimeout(resolve, 1000));
  });

  return {
    get service() {
      return service;
    },
  };
}
