/*
 * Starts, finishes and deletes the scenes of a thread and asks the service for texts about them. A
 * start is shown at once: `announceScene` changes the cached latest scene, and its undo restores
 * the old data after a failure. Finishing and deleting name the affected keys instead.
 */
import type { QueryClient } from '@tanstack/react-query';

import { mutationHook } from '@/api/cache/mutationHook';
import type { Undo } from '@/api/cache/patchRecord';
import { legacySceneApi } from '@/api/retired/legacySceneApi';
import type { ChatbotThreadScene } from '@/api/scenes/records';
import { useOptimisticMutation } from '@/dormant/shared/api/cache/useOptimisticMutation';

import { sceneQueryKeys } from './queryKeys';

type SceneAddress = { threadId: string; sceneId: string };
type NewScene = { threadId: string; title: string; situationScript?: string };

/** Marks a scene as running while it begins, so that screens do not offer another one. */
function announceScene(client: QueryClient, { threadId }: NewScene): Undo {
  // Without a cached entry for the latest scene, `latest` is undefined and both the announcement
  // and its undo do nothing.
  const latest = client.getQueryCache().find<Partial<ChatbotThreadScene> | null>({
    queryKey: sceneQueryKeys.latestChatbotThreadScene(threadId),
  });
  const before = latest?.state.data;
  // Keeps the other fields of the previous scene, so only `status` describes the new one. If
  // `before` is null or undefined, the result is just `{ status: 'ONGOING' }`.
  const begun = { ...before, status: 'ONGOING' };
  // `setState` leaves the time of the last fetch as it was, so the entry does not pass for freshly
  // fetched data.
  latest?.setState({ data: begun });
  return () => {
    // Compares by identity. If a fetch has replaced the data meanwhile, the newer data stays.
    if (latest?.state.data === begun) latest.setState({ data: before });
  };
}

const listsOf = (threadId: string) => [
  sceneQueryKeys.chatbotThreadScenes(threadId),
  sceneQueryKeys.latestChatbotThreadScene(threadId),
];

export const useStartSceneMutation = () =>
  useOptimisticMutation({
    meta: { blocksScreen: true },
    mutationFn: (scene: NewScene) => legacySceneApi.startScene(scene),
    queryKeys: ({ threadId }) => listsOf(threadId),
    change: announceScene,
    staleKeys: ({ threadId }) => listsOf(threadId),
  });

/**
 * The scene's own key is needed beside the lists, because `useChatbotThreadScene` does not refetch
 * it for age.
 */
const placesOf = ({ threadId, sceneId }: SceneAddress) => [
  sceneQueryKeys.chatbotThreadScene({ threadId, sceneId }),
  ...listsOf(threadId),
];

export const useFinishSceneMutation = mutationHook(
  (scene: SceneAddress) => legacySceneApi.finishScene(scene),
  placesOf,
);

export const useDeleteChatbotThreadSceneMutation = mutationHook(
  (scene: SceneAddress) => legacySceneApi.deleteChatbotThreadScene(scene),
  placesOf,
  { failure: 'ui.delete_failed' },
);

type Subject = { threadId: string; situation: string; title: string };

/**
 * Writes the situation with which a scene begins. The screen itself shows a failure, in the place
 * of the text.
 */
export const useGenerateChatbotThreadSituationScript = mutationHook(
  (subject: Subject) => legacySceneApi.generateChatbotThreadSituationScript(subject),
  undefined,
  { failure: null },
);

export const useGenerateNextSceneRecommendationMutation = mutationHook((scene: SceneAddress) =>
  legacySceneApi.generateNextSceneRecommendations(scene),
);

export const useUpdateSceneContextMutation = mutationHook((scene: SceneAddress) =>
  legacySceneApi.updateSceneContext(scene),
);
