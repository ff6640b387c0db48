import { randomUUID } from 'expo-crypto';

import { after } from '@/platform/after';
import { lockName, TABS_PER_ROOM } from '@/platform/lockName';
import { jsonStorage } from '@/platform/useStorage';

import { refreshBalance } from '../../points/refreshBalance';
import { getAuthUserId } from '../../session/authState';
import {
  createChatbotMessage,
  getChatbotMessage,
  getChatbotMessagesByThreadId,
  listenChatbotMessagesByThreadId,
} from '../requests';
import type { MessageDependencies } from './MessageDependencies';

export const deviceDependencies: MessageDependencies = {
  now: Date.now,
  after,
  newId: randomUUID,
  storage: {
    read: jsonStorage.getAll,
    async write(entries) {
      await jsonStorage.multiSet(entries);
    },
    async remove(keys) {
      await jsonStorage.multiRemove(keys);
    },
  },
  lock: lockName,
  tabsPerRoom: TABS_PER_ROOM,
  refreshBalance: (cache) => void refreshBalance(cache, getAuthUserId()),
  service: {
    create: createChatbotMessage,
    get: getChatbotMessage,
    list: getChatbotMessagesByThreadId,
    listen: (chatbotThreadId, observer) =>
      listenChatbotMessagesByThreadId({ chatbotThreadId, ...observer }),
  },
};
