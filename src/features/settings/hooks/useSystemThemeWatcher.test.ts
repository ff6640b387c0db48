import { act, waitFor } from '@testing-library/react-native';
import { Appearance } from 'react-native';

import { answerWith } from '@/api/retired/retired';
import { setAuthUser } from '@/api/session/authState';
import { renderWithCache } from '@/testing/renderWithCache';

import { useSystemThemeWatcher } from './useSystemThemeWatcher';

let change: () => void;
const tell = jest.fn();

beforeEach(() => {
  tell.mockReset();
  answerWith('setSystemAppearanceMode', async (scheme: unknown) => tell(scheme));
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('dark');
  jest.spyOn(Appearance, 'addChangeListener').mockImplementation((listener) => {
    change = () => listener({ colorScheme: 'light' });
    return { remove: () => (change = () => {}) };
  });
  change = () => {};
});

test('who has chosen no appearance has that of the phone, as it is at the start', async () => {
  setAuthUser({ id: 'me' });
  renderWithCache(useSystemThemeWatcher);
  await waitFor(() => expect(tell).toHaveBeenCalledWith({ appearanceMode: 'dark' }));
  await act(async () => change());
  expect(tell).toHaveBeenCalledTimes(1);
});

test('who follows the phone has each change told', async () => {
  answerWith('hasAppearanceMode', async () => true);
  setAuthUser({ id: 'me', themeSetting: { isSystemAppearance: true } });
  const { unmount } = renderWithCache(useSystemThemeWatcher);
  await act(async () => change());
  expect(tell.mock.calls).toEqual([[{ appearanceMode: 'dark' }]]);
  unmount();
  change();
  expect(tell).toHaveBeenCalledTimes(1);
});
