import type { ChatbotThread, ThreadUpdate } from '../../src/api/threads/contract';
import { records, save } from '../records';
import {
  fieldsOf,
  isFlag,
  isLanguage,
  isNullOr,
  isNumber,
  isOneOf,
  isText,
  isTextUpTo,
} from '../requests/fieldsOf';
import type { Handlers } from '../requests/handlers';
import { isHard } from '../requests/hardManner';
import { numberIn } from '../requests/numberIn';
import { badRequest, notFound } from '../requests/Refusal';
import { openThread } from '../rules/openThread';
import { ownPersona, ownThread, visibleChatbot } from '../rules/owned';
import { removeThread } from '../rules/removeThread';

type NewThread = Pick<
  ChatbotThread,
  'chatbotId' | 'title' | 'situationDescription' | 'multiProfileId'
>;

const done = { success: true };

/** Pinned rooms come first, beginning with the newest pin. Then come the rooms with the newest messages. */
const order = (one: ChatbotThread, other: ChatbotThread) =>
  (other.pinnedAt ?? 0) - (one.pinnedAt ?? 0) ||
  (other.lastMessage?.createdAt ?? 0) - (one.lastMessage?.createdAt ?? 0);

export const threadRoutes = {
  'POST /chatbot-threads': ({ body, caller, language }) => {
    const fields = fieldsOf<NewThread>(
      body,
      { chatbotId: isText, title: isText, situationDescription: isText, multiProfileId: isText },
      ['chatbotId'],
    );
    visibleChatbot(caller, fields.chatbotId);
    if (fields.multiProfileId) ownPersona(caller, fields.multiProfileId);
    return openThread({ ...fields, userId: caller.id, languageCode: language }).id;
  },
  'GET /chatbot-threads/:id': ({ params, caller }) => ownThread(caller, params.id),
  'GET /chatbot-threads': ({ query, caller }) => {
    const from = numberIn(query.from, 0);
    const threads = [...records('chatbot-threads').values()]
      .filter(({ userId }) => userId === caller.id)
      .sort(order);
    if (isHard() && from > 0 && from >= threads.length) throw notFound();
    return { items: threads.slice(from, from + numberIn(query.limit, 300)) };
  },
  'PUT /chatbot-threads/:id': ({ params, body, caller }) => {
    const thread = ownThread(caller, params.id);
    const changes = fieldsOf<ThreadUpdate>(body, {
      lastReadAt: isNumber,
      languageCode: isLanguage,
      sessionStartedAt: isNumber,
      sessionEndedAt: isNumber,
      isHideThread: isFlag,
      pinnedAt: isNullOr(isNumber),
      fixedIntimacyLevel: isOneOf(1, 2, 3, 4, 5, null),
      title: isTextUpTo(30),
      threadSettings: { modeId: isText, typeId: isText, isNSFWEnabled: isFlag },
      isToppingEnabled: isFlag,
      showChatbotBadge: isFlag,
      situationDescription: isText,
      ignoredEventIds: [isText],
    });
    const { modeId = '' } = changes.threadSettings ?? {};
    if (records('chat-modes').get(modeId)?.disabled) throw badRequest();
    save('chatbot-threads', { ...thread, ...changes });
    return done;
  },
  'POST /chatbot-threads/:id/reset': ({ params, caller }) => {
    const old = ownThread(caller, params.id);
    // The new room keeps the settings, but not the messages.
    const { chatbotId, userId, type, title, threadSettings, languageCode } = old;
    const persona = records('user-multi-profiles').get(old.multiProfileId ?? '');
    const chatbotThread = openThread({
      chatbotId,
      userId,
      type,
      title,
      // If the persona was deleted, people could not write in the room.
      multiProfileId: persona?.id,
      threadSettings,
      languageCode,
      situationDescription: old.situationDescription,
      pinnedAt: old.pinnedAt,
    });
    removeThread(old);
    return { chatbotThread };
  },
  'DELETE /chatbot-threads/:id': ({ params, caller }) => {
    removeThread(ownThread(caller, params.id));
    return done;
  },
  'DELETE /chatbot-threads': ({ query, caller }) => {
    const ids = (query.chatbotThreadIds ?? '').split(',');
    ids.map((id) => ownThread(caller, id)).forEach(removeThread);
    return done;
  },
} satisfies Handlers;
