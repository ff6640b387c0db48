import { QueryClient } from '@tanstack/react-query';

import { chatbotQueryKeys } from '../chatbots/queryKeys';
import { messageQueryKeys } from '../messages/queryKeys';
import { queryKeys } from './queryKeys';

function isReached(filter: readonly unknown[], key: readonly unknown[]): boolean {
  const client = new QueryClient();
  client.setQueryData(key, 'cached');
  const reached = client.getQueryCache().findAll({ queryKey: filter }).length > 0;
  client.clear();
  return reached;
}

const { chatbotThreads, appTheme } = queryKeys;
const { myChatbots } = chatbotQueryKeys;
const { chatbotMessages } = messageQueryKeys;

test.each([
  ['a thread', chatbotThreads(), queryKeys.chatbotThread('1'), true],
  [
    'the threads of a character',
    chatbotThreads(),
    queryKeys.chatbotThreadsByChatbotId({ userId: 'a', chatbotId: '1' }),
    true,
  ],
  [
    'the paged list of the same person',
    myChatbots('a'),
    chatbotQueryKeys.myChatbotsBy({ uid: 'a' }),
    true,
  ],
  [
    'the paged list of another',
    myChatbots('a'),
    chatbotQueryKeys.myChatbotsBy({ uid: 'b' }),
    false,
  ],
  ['a theme', appTheme(), queryKeys.appThemeById('1'), true],
  [
    'messages in another order',
    chatbotMessages({ threadId: '1' }),
    chatbotMessages({ threadId: '1', orderBy: 'asc', types: ['user'] }),
    false,
  ],
  ['a longer word', queryKeys.dailyCheckIn(), queryKeys.dailyCheckInWeekly(), false],
  [
    'a key within a key',
    ['nextChatbotMessages'],
    messageQueryKeys.nextChatbotMessages({ threadId: '1', messageId: '2' }),
    false,
  ],
])('refreshing reaches %s as it should', (_name, filter, key, expected) => {
  expect(isReached(filter, key)).toBe(expected);
});
