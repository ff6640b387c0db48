import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { findChatbotById } from '@/api/chatbots/requests';
import { ApiError } from '@/api/client/ApiError';
import { KoreanTexts } from '@/testing/KoreanTexts';

import { ChatbotName } from './ChatbotName';

jest.mock('@/api/chatbots/requests');
// Within the same turn, so that `act` sees the answer.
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
  ['in the language of the reader', known(emma), '엠마가'],
  [
    'as written, without a translation',
    known({ ...emma, translatedInstructionInfos: {} }),
    'Emma가',
  ],
  ['with the particle that fits', known({ ...emma, name: '강', languageCode: 'ko' }), '강이'],
  [
    'deleted, when the service knows of none',
    failed(new ApiError('NOT_FOUND', 404)),
    '삭제된 캐릭터',
  ],
  ['empty, without a connection', failed(new TypeError('Failed to fetch')), ''],
  ['empty, while the service is down', failed(new ApiError('HTTP 502', 502)), ''],
])('%s', async (_, answer, shown) => {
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
