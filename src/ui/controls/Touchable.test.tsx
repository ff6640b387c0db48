import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';

import { PressFailureContext } from '@/ui/taps/PressFailureContext';

import { ThemedText } from '../text/ThemedText';
import { Touchable } from './Touchable';

test('after a press that returns a promise, further presses are ignored until it settles', async () => {
  const settle: (() => void)[] = [];
  const buy = jest.fn(() => new Promise<void>((resolve) => settle.push(resolve)));
  render(
    <Touchable onPress={buy}>
      <ThemedText>Buy</ThemedText>
    </Touchable>,
  );
  const button = screen.getByRole('button', { name: 'Buy' });
  fireEvent.press(button);
  fireEvent.press(button);
  expect(buy).toHaveBeenCalledTimes(1);

  await act(async () => settle[0]?.());
  fireEvent.press(button);
  expect(buy).toHaveBeenCalledTimes(2);
});

test('an ordinary button reacts to each press, a disabled one never does', () => {
  const count = jest.fn(() => 1);
  const { rerender } = render(<Touchable aria-label="Count" onPress={count} />);
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByRole('button'));
  expect(count).toHaveBeenCalledTimes(2);

  rerender(<Touchable aria-label="Count" onPress={count} disabled />);
  fireEvent.press(screen.getByRole('button', { disabled: true }));
  expect(count).toHaveBeenCalledTimes(2);
});

describe('with an action for a double press', () => {
  const onPress = jest.fn();
  const onDoublePress = jest.fn();
  const tellFailure = jest.fn();

  beforeEach(() => {
    jest.useFakeTimers();
    jest.resetAllMocks();
    render(
      <PressFailureContext value={tellFailure}>
        <Touchable aria-label="Like" onPress={onPress} onDoublePress={onDoublePress} />
      </PressFailureContext>,
    );
  });
  afterEach(() => jest.useRealTimers());

  const pressAt = (timestamp: number) =>
    fireEvent.press(screen.getByRole('button'), { nativeEvent: { timestamp } });

  test('two quick presses count, even if a busy app handles the second one late', () => {
    pressAt(1_000);
    // When the app is free again, the timer that is due may run before the next press comes.
    jest.advanceTimersToNextTimer();
    pressAt(1_150);
    jest.runAllTimers();
    expect(onDoublePress).toHaveBeenCalledTimes(1);
    expect(onPress).not.toHaveBeenCalled();
  });

  test('two slow presses are single ones, even if a busy app handles them together', () => {
    pressAt(1_000);
    pressAt(1_400);
    jest.runAllTimers();
    expect(onPress).toHaveBeenCalledTimes(2);
    expect(onDoublePress).not.toHaveBeenCalled();
  });

  test('the failure of a single press is told, although the press had to wait', async () => {
    const failure = new Error('no answer');
    onPress.mockRejectedValue(failure);
    pressAt(1_000);
    await act(() => jest.runAllTimersAsync());
    expect(tellFailure).toHaveBeenCalledWith(failure);
  });
});

test('no part of a button has a position in percent, since phones calculate it without the padding', () => {
  render(<Touchable aria-label="Count" onPress={() => {}} style={{ padding: 20 }} />);
  const placed = screen
    .UNSAFE_getAllByType(View)
    .map(({ props }) => StyleSheet.flatten(props.style))
    .filter(({ position }) => position === 'absolute');
  expect(placed).not.toEqual([]);
  expect(JSON.stringify(placed)).not.toContain('%');
});
