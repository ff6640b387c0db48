import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { findChatbotById } from '@/api/chatbots/requests';
import { ApiError } from '@/api/client/ApiError';
import { KoreanTexts } from '@/testing/texts';

import { ChatbotName } from './ChatbotName';

jest.mock('@/api/chatbots/requests', () => ({ findChatbotById: jest.fn() }));
// Notifies in the same turn, so that `act` sees the answer.
notifyManager.setScheduler(queueMicrotask);

const emma: Chatbot = {
  id: 'emma',
  name: 'Emma',
  languageCode: 'en',
  translatedInstructionInfos: { ko: { name: '엠마' } },
};
const known = (chatbot: Chatbot) => () => Promise.resolve(chatbot);
const failed = (error: Error) => () => Promise.reject(error);

test.each([
  ['is in the language of the reader', known(emma), '엠마가'],
  [
    'is as written, if there is no translation',
    known({ ...emma, translatedInstructionInfos: {} }),
    'Emma가',
  ],
  ['has the particle that fits', known({ ...emma, name: '강', languageCode: 'ko' }), '강이'],
  [
    'says "deleted", if the service has no such character',
    failed(new ApiError('NOT_FOUND', 404)),
    '삭제된 캐릭터',
  ],
  ['is empty without a connection', failed(new TypeError('Failed to fetch')), ''],
  ['is empty while the service is down', failed(new ApiError('HTTP 502', 502)), ''],
])('the name of a character %s', async (_, answer, shown) => {
  jest.mocked(findChatbotById).mockImplementation(answer);
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: 0 } } });
  render(
    <QueryClientProvider client={client}>
      <ChatbotName
        chatbotId="emma"
        testID="name"
        suffixFn={(isClosed) => (isClosed ? '이' : '가')}
      />
    </QueryClientProvider>,
    { wrapper: KoreanTexts },
  );
  expect(screen.getByTestId('name')).toHaveTextContent('');
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(screen.getByTestId('name')).toHaveTextContent(shown);
});
