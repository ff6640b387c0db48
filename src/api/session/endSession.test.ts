import { QueryClient } from '@tanstack/react-query';
import { Directory, File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import type { ViewInstance } from 'react-native';
import { captureRef } from 'react-native-view-shot';

import { keptPictures } from '@/platform/keptPictures';
import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { viewPicture } from '@/platform/viewPicture';

import { endSession } from './endSession';

jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn() }));

const native = {
  forgetAnswers: jest.fn(),
  forgetPictures: jest.fn(),
  forgetPages: jest.fn(),
};

/** Writes a file into a folder of the phone, and returns its address. */
async function put(...place: string[]): Promise<string> {
  const file = new File(...place);
  file.parentDirectory.create({ idempotent: true, intermediates: true });
  await file.write('private');
  return file.uri;
}

const isThere = (address: string) => new File(address).exists;

const drawChat = () => viewPicture.draw({} as ViewInstance);

beforeEach(() => {
  Object.assign(globalThis.expo.modules, { AppLifecycle: native });
  jest.spyOn(TesselSDKService, 'logout').mockResolvedValue();
  jest.mocked(captureRef).mockImplementation(() => put('file:///mock/shared/', `${Math.random()}`));
});

test('after a sign-out, no pictures, answers or visited pages of the person are left', async () => {
  const clearDiskCache = jest.spyOn(Image, 'clearDiskCache').mockResolvedValue(true);
  const picked = await put(Paths.cache.uri, 'ImagePicker', 'a.jpg');
  const cropped = await put(Paths.cache.uri, 'ImageManipulator', 'b.jpg');
  const open = await put(Paths.cache.uri, 'http-cache', 'journal');
  const shared = await drawChat();
  const kept = String(await keptPictures.addressOf(await keptPictures.keep(picked)));
  const all = [picked, cropped, open, shared, kept];
  expect(all.filter(isThere)).toEqual(all);

  await endSession(new QueryClient());
  expect(all.filter(isThere)).toEqual([open]);
  for (const forget of [clearDiskCache, ...Object.values(native)])
    expect(forget).toHaveBeenCalled();
});

test('the next person does not get what a screen fetches while it closes', async () => {
  const queryClient = new QueryClient();
  const end = endSession(queryClient);
  await queryClient.prefetchQuery({ queryKey: ['chats'], queryFn: () => ['private'] });
  await end;
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
});

test('a library that fails or never answers does not delay a sign-out for long', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(Image, 'clearDiskCache').mockReturnValue(new Promise(() => {}));
  jest.spyOn(Directory.prototype, 'delete').mockImplementation(() => {
    throw new Error('The file is in use');
  });
  native.forgetAnswers.mockRejectedValue(new Error('The disk is broken'));
  await put(Paths.cache.uri, 'ImagePicker', 'a.jpg');
  jest.useFakeTimers();
  const end = endSession(new QueryClient());
  expect(TesselSDKService.logout).toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(15_000);
  await end;
  expect(native.forgetPages).toHaveBeenCalled();
});

test('only this app can read the picture of a chat, and it is deleted when the next one is drawn', async () => {
  const first = await drawChat();
  const second = await drawChat();
  expect([first, second].map(isThere)).toEqual([false, true]);
  expect(second.startsWith(Paths.cache.uri)).toBe(true);
  expect(new Directory('file:///mock/shared/').list()).toEqual([]);
});
