import { renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';

import { authAtom } from '@/api/session/authState';
import { type AppearanceProps, useAppearance, userAppearanceModeAtom } from './useAppearance';

function appearance(appThemeId: string | undefined, props?: AppearanceProps) {
  const store = createStore();
  store.set(authAtom, { user: { id: 'me', chatPreferenceSettings: { appThemeId } } });
  store.set(userAppearanceModeAtom, 'dark');
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  return renderHook(() => useAppearance(props), { wrapper }).result.current;
}

test.each([
  [undefined, '默认'],
  ['dark', '黑色'],
  ['green', 'Pink'],
  ['', 'Pink'],
])('the stored theme id %p gives the theme %s', (id, name) => {
  expect(appearance(id).theme.name).toBe(name);
});

test('a lite room has its own theme whatever the person chose', () => {
  expect(appearance('dark', { threadType: 'LITE' }).theme.id).toBe('LITE_MODE');
});

test('components follow the mode of the person, or of the room when they inherit it', () => {
  expect(appearance('dark').tokens['text-grayscale-primary']).toBe('#FFFFFF');
  expect(appearance('dark', { inheritThreadTheme: true }).mode).toBe('light');
});
