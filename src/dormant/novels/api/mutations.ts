/*
 * Sends purchases and the mark for a viewed episode, and keeps the cached answers in step with
 * them. Each purchase first writes its result into the cache on success, so the screen can react
 * at once, and then invalidates the same entry when it settles, so that the service has the last
 * word. This relies on onSuccess running before onSettled. The viewed mark writes nothing itself
 * and only hands its request and its key to mutationHook.
 */
import { useMutation } from '@tanstack/react-query';

import { mutationHook } from '@/api/cache/mutationHook';
import type { MutationMeta } from '@/api/cache/mutationMeta';
import { novelQueryKeys } from '@/api/novels/queryKeys';
import {
  type ChatbotHiddenEpisodeSession,
  type EpisodeAddress,
  type EpisodeHintId,
  hintFlags,
} from '@/api/novels/records';
import { legacyNovelApi } from '@/api/retired/legacyNovelApi';

/**
 * The uid belongs to the address here because the paid and viewed answers are cached for each
 * person separately.
 */
type Reader = EpisodeAddress & { uid: string };

const purchase: MutationMeta = { blocksScreen: true };

/** Free episodes are "bought", too. The answer may have a message for the reader. */
export const usePurchaseChatbotEpisodeMutation = () =>
  useMutation({
    meta: purchase,
    mutationFn: (reader: Reader) => legacyNovelApi.purchaseChatbotNovelEpisode(reader),
    onSuccess(_answer, reader, _started, { client }) {
      // Nobody may buy the episode a second time before the service has answered the next question.
      client.setQueryData(novelQueryKeys.isChatbotEpisodePaidUser(reader), true);
    },
    // This runs after a failure too, since an error doesn't prove that nothing was bought. The uid
    // is split off because the key of the episode takes only the address.
    onSettled(_answer, _error, { uid, ...address }, _started, { client }) {
      void client.invalidateQueries({ queryKey: novelQueryKeys.chatbotEpisode(address) });
      void client.invalidateQueries({
        queryKey: novelQueryKeys.isChatbotEpisodePaidUser({ ...address, uid }),
      });
    },
  });

/** Buys the first option of a script's choice. */
export const usePurchaseChatbotEpisodeScriptMutation = () =>
  useMutation({
    meta: purchase,
    mutationFn: (script: Reader & { scriptId: string; selection: 0 }) =>
      legacyNovelApi.purchaseChatbotEpisodeScript(script),
    // The selection is taken out because the paid answer is cached for the script and not for the
    // chosen option.
    onSuccess(_answer, { selection: _, ...script }, _started, { client }) {
      client.setQueryData(novelQueryKeys.isChatbotEpisodeScriptPaidUser(script), true);
    },
    onSettled(_answer, _error, { novelId, episodeId, scriptId, uid }, _started, { client }) {
      const address = { novelId, episodeId };
      void client.invalidateQueries({ queryKey: novelQueryKeys.chatbotEpisode(address) });
      void client.invalidateQueries({
        queryKey: novelQueryKeys.isChatbotEpisodeScriptPaidUser({ ...address, scriptId, uid }),
      });
    },
  });

/** Nobody presses for this mark, so nobody reads about a failure. */
export const useUpsertChatbotEpisodeViewedUserMutation = mutationHook(
  (reader: Reader) => legacyNovelApi.upsertChatbotEpisodeViewedUser(reader),
  (reader) => [novelQueryKeys.isChatbotEpisodeViewedUser(reader)],
  { failure: null },
);

type HintPurchase = EpisodeAddress & { hintId: EpisodeHintId };

export const usePurchaseHiddenEpisodeHintMutation = () =>
  useMutation({
    meta: purchase,
    mutationFn: (hint: HintPurchase) => legacyNovelApi.purchaseEpisodeHintMulti(hint),
    onSuccess(_answer, { hintId, ...address }, _started, { client }) {
      // hintFlags turns the id of the hint into the name of its flag in the session. This works
      // without a cached session too: spreading null or undefined adds nothing, so the entry then
      // holds just the new flag until the session is loaded.
      client.setQueryData<ChatbotHiddenEpisodeSession | null>(
        novelQueryKeys.chatbotHiddenEpisodeSession(address),
        (session) => ({ ...session, [hintFlags[hintId]]: true }),
      );
    },
    // The void means that the mutation doesn't wait for the session to load again.
    onSettled: (_answer, _error, { hintId: _, ...address }, _started, { client }) =>
      void client.invalidateQueries({
        queryKey: novelQueryKeys.chatbotHiddenEpisodeSession(address),
      }),
  });
