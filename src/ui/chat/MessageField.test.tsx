import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Keyboard } from 'react-native';

import * as backPress from '@/platform/backPress';
import { EnglishTexts } from '@/testing/texts';
import { BackButtonStackProvider } from '@/ui/layout/BackButtonStackProvider';

import { MessageField } from './MessageField';

const wrapper = ({ children }: { children: ReactNode }) => (
  <EnglishTexts>
    <BackButtonStackProvider>{children}</BackButtonStackProvider>
  </EnglishTexts>
);

test('while the keyboard is open, the back key takes the focus away from the field', () => {
  let pressBack = () => false;
  jest.spyOn(console, 'info').mockImplementation();
  jest.spyOn(backPress, 'onBackPress').mockImplementation((listener) => {
    pressBack = listener;
    return () => {};
  });
  const isOpen = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  render(<MessageField label="message" text="" write={() => {}} send={() => {}} />, { wrapper });
  fireEvent(screen.getByLabelText('message'), 'focus');
  expect(pressBack()).toBe(true);
  isOpen.mockReturnValue(false);
  expect(pressBack()).toBe(false);
});

function openField(draft: string) {
  function Room() {
    const [text, write] = useState(draft);
    return <MessageField hasActions label="message" text={text} write={write} send={() => {}} />;
  }
  render(<Room />, { wrapper });
  const field = screen.getByLabelText('message');
  const select = (start: number, end = start) =>
    fireEvent(field, 'selectionChange', { nativeEvent: { selection: { start, end } } });
  return { field, select };
}

test('letters that are typed into an empty mark keep their order', () => {
  const { field, select } = openField('*()*');
  // Android sends both events before the field is drawn again.
  act(() => {
    fireEvent.changeText(field, '*(h)*');
    select(3);
  });
  expect(field.props.selection).toBeUndefined();
  expect(field.props.value).toBe('*(h)*');
});

test('deleting a letter in an empty mark deletes the whole mark, and a selection stays', () => {
  const { field, select } = openField('Hi *()* there');
  select(0, 9);
  expect(field.props.selection).toBeUndefined();
  act(() => {
    fireEvent.changeText(field, 'Hi *)* there');
    select(4);
  });
  expect(field.props).toMatchObject({ value: 'Hi  there', selection: { start: 3, end: 3 } });
  select(2);
  expect(field.props.selection).toBeUndefined();
});

test.each([
  ['Good night\n*()*', ['Good night', 'sent']],
  ['Good night\n*()*Sleep well', ['Good night\nSleep well', 'sent']],
  ['*()*', []],
  ['*()*\n*()*', []],
])('%j is sent without its empty mark, and not at all if it has no words', (draft, expected) => {
  const steps: string[] = [];
  const write = (text: string) => steps.push(text);
  const send = () => steps.push('sent');
  render(<MessageField hasActions label="message" text={draft} write={write} send={send} />, {
    wrapper,
  });
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(steps).toEqual(expected);
});
