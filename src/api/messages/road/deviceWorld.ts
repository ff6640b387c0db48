import { randomUUID } from 'expo-crypto';

import { after } from '@/platform/after';
import { claimName, PLACES_SIDE_BY_SIDE } from '@/platform/claimName';
import { jsonStorage } from '@/platform/useStorage';

import {
  createChatbotMessage,
  getChatbotMessage,
  getChatbotMessagesByThreadId,
  listenChatbotMessagesByThreadId,
} from '../requests';
import type { World } from './World';

/** The road as it runs in the app. */
export const deviceWorld: World = {
  now: Date.now,
  after,
  newId: randomUUID,
  storage: {
    read: (keys) => Promise.all(keys.map((key) => jsonStorage.getData(key))),
    async write(entries) {
      await jsonStorage.multiSet(entries);
    },
  },
  claim: claimName,
  seats: PLACES_SIDE_BY_SIDE,
  service: {
    create: createChatbotMessage,
    get: getChatbotMessage,
    list: getChatbotMessagesByThreadId,
    listen: (chatbotThreadId, observer) =>
      listenChatbotMessagesByThreadId({ chatbotThreadId, ...observer }),
  },
};
