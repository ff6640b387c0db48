import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';

import * as backPress from '@/platform/backPress';
import { KoreanTexts } from '@/testing/KoreanTexts';
import { BackButtonStackProvider } from '@/ui/dialogs/BackButtonStackProvider';

import { MessageField } from './MessageField';

test('the back key leaves the field only as long as the keyboard is open', () => {
  let pressBack = () => false;
  jest.spyOn(console, 'info').mockImplementation();
  jest.spyOn(backPress, 'onBackPress').mockImplementation((listener) => {
    pressBack = listener;
    return () => {};
  });
  const isOpen = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  render(
    <BackButtonStackProvider>
      <MessageField label="message" text="" write={() => {}} send={() => {}} />
    </BackButtonStackProvider>,
    { wrapper: KoreanTexts },
  );
  fireEvent(screen.getByLabelText('message'), 'focus');
  expect(pressBack()).toBe(true);
  isOpen.mockReturnValue(false);
  expect(pressBack()).toBe(false);
});
