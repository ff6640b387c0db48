import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { EnglishTexts } from '@/testing/texts';

import { focusAt } from './focusAt';
import { ModalCard } from './ModalCard';
import { FirstInput } from './ModalWindow';

jest.mock('./focusAt');
jest.useFakeTimers();

test.each([
  ['first line', 300],
  ['end', 240],
])('a dialog opens at the %s of a text that is %d high in a field of 240', (place, height) => {
  render(
    <ModalCard onRequestClose={() => {}}>
      <FirstInput aria-label="Note" value="Hello" style={{ maxHeight: 240 }} />
    </ModalCard>,
    { wrapper: EnglishTexts },
  );
  const field = screen.getByLabelText('Note');
  fireEvent(field, 'contentSizeChange', { nativeEvent: { contentSize: { width: 240, height } } });
  fireEvent(field, 'show');
  act(() => jest.runOnlyPendingTimers());
  expect(focusAt).toHaveBeenLastCalledWith(expect.anything(), place === 'end' ? 5 : 0);
});
