import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { ScrollView, Text } from 'react-native';

import { EnglishTexts } from '@/testing/texts';

import { MessageList } from './MessageList';
import { RecordList } from './RecordList';

type Sample = { id: string; kind: 'known' | 'new'; message?: string };

function Row({ kind, id }: Sample) {
  if (kind === 'new') throw new Error('cannot be drawn');
  return <Text>{id}</Text>;
}
const renderRow = (sample: Sample) => <Row {...sample} />;

const Stack = createNativeStackNavigator();
const onScreen = (list: ReactElement) => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="List">{() => list}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

const lists: Record<string, (rows: readonly Sample[]) => ReactElement> = {
  RecordList: (rows) => (
    <RecordList items={rows} refresh={async () => {}} itemHeight={20} renderItem={renderRow} />
  ),
  MessageList: (rows) => (
    <MessageList listId="room" rows={rows} keyOf={({ id }) => id} renderRow={renderRow} />
  ),
};

test.each(Object.entries(lists))(
  "%s leaves out a row that can't be drawn, until its record changes",
  async (_name, drawList) => {
    const report = jest.spyOn(console, 'error').mockReturnValue();
    // In this test, rows have no height, and the list warns about it.
    jest.spyOn(console, 'warn').mockReturnValue();
    const poll: Sample = { id: 'poll', kind: 'new', message: 'Tea or coffee?' };
    const others: Sample[] = [
      { id: 'gift', kind: 'new' },
      { id: 'word', kind: 'known' },
    ];
    render(onScreen(drawList([poll, ...others])), { wrapper: EnglishTexts });
    const layout = { x: 0, y: 0, width: 390, height: 800 };
    fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', { nativeEvent: { layout } });
    expect(await screen.findByText('word')).toBeTruthy();
    expect(screen.getByText('Tea or coffee?')).toBeTruthy();
    expect(report).toHaveBeenCalledWith('A row failed', expect.any(Error));

    screen.rerender(onScreen(drawList([{ ...poll, kind: 'known' }, ...others])));
    expect(await screen.findByText('poll')).toBeTruthy();
  },
);
