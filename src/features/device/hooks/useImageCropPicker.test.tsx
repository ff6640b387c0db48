import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';

import { EnglishTexts } from '@/testing/texts';
import { Button } from '@/ui/controls/Button';
import { AsyncModalRoot } from '@/ui/dialogs/AsyncModalRoot';
import { useGlobalLoading } from '@/ui/dialogs/globalLoading';

import { shrinkImage } from '../shrinkImage';
import { useImageCropPicker } from './useImageCropPicker';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('../shrinkImage', () => ({ shrinkImage: jest.fn() }));
jest.mock('./useAppPermissions', () => ({
  useAppPermissions: () => ({ requestMediaPermission: async () => true }),
}));

function Picker() {
  const { openImagePicker, processing } = useImageCropPicker();
  const { loading } = useGlobalLoading();
  const state = loading ? 'covered' : processing ? 'busy' : 'pick';
  return <Button onPress={() => openImagePicker()}>{state}</Button>;
}

const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

test.each([
  { code: 'E_NO_LIBRARY_PERMISSION', message: 'refused' },
  { code: 'ERR_UNEXPECTED', message: 'java.lang.SecurityException: Permission Denial' },
])('people whose gallery is locked for the app read what to allow: $code', async (error) => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(launchImageLibraryAsync).mockRejectedValue(error);
  render(
    <>
      <Picker />
      <AsyncModalRoot />
    </>,
    { wrapper: EnglishTexts },
  );
  await press('pick');
  expect(screen.getByText('Please allow access to your photos.')).toBeTruthy();
  await press('OK');
  expect(screen.queryByText('Permission needed')).toBeNull();
  expect(screen.getByText('pick')).toBeTruthy();
});

test('the app is covered while a photo is made smaller, but not for ever', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.useFakeTimers();
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({
    canceled: false,
    assets: [{ uri: 'file:///photo', width: 4, height: 3 }],
  });
  jest.mocked(shrinkImage).mockReturnValue(new Promise(() => {}));
  render(<Picker />, { wrapper: EnglishTexts });
  await press('pick');
  expect(screen.getByText('covered')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(screen.getByText('pick')).toBeTruthy();
});
