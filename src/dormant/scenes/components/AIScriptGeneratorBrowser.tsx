/*
 * Connects `SituationGenerator` with the requests for generated scripts. A written subject yields
 * a subject id, and that yields a script id; both go into the screen's params instead of local
 * state. The script with these ids is then followed and shown as the draft, until the person sends
 * its text to the thread.
 */
import { useAuthUserId } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

import {
  useChatbotGeneratedScriptUpdate,
  useChatbotScriptGenerate,
  useChatbotScriptSubjectCreate,
} from '../api/generated-scripts/mutations';
import {
  useChatbotSubjectById,
  useListenChatbotGeneratedScript,
} from '../api/generated-scripts/queries';
import { type SituationDraft, SituationGenerator } from './SituationGenerator';

type AIScriptGeneratorBrowserProps = {
  chatbotId: string;
  threadId: string;
  /** Empty until the service has written something. The same is true for `scriptId`. */
  subjectId: string;
  scriptId: string;
};

/** A situation that the service writes for a room. */
export function AIScriptGeneratorBrowser({
  chatbotId,
  threadId,
  subjectId,
  scriptId,
}: AIScriptGeneratorBrowserProps) {
  const { translations, appLanguage: languageCode } = useTranslations();
  const navigation = useScreenNavigation();
  const userId = useAuthUserId();
  const { data: subject } = useChatbotSubjectById(subjectId);
  const { data: script, error } = useListenChatbotGeneratedScript({
    chatbotId,
    scriptId,
    subjectId,
  });
  const { mutateAsync: createSubject, isPending: isCreating } = useChatbotScriptSubjectCreate();
  const { mutateAsync: generate, isPending: isGenerating } = useChatbotScriptGenerate();
  const { mutateAsync: update } = useChatbotGeneratedScriptUpdate();

  // Stands in for a script that has not arrived: `ERROR` if reading it failed, otherwise
  // `PENDING`.
  const unread: Omit<SituationDraft, 'id'> = { status: error ? 'ERROR' : 'PENDING', content: '' };
  // Without a `scriptId` there is no draft at all. A script that has already arrived takes
  // precedence over a later error, and `id` comes last so that it overrides any id in the spread.
  const draft = scriptId ? { ...(script ?? unread), id: scriptId } : undefined;

  async function write(scriptSubject: string) {
    AnalyticsService.track('ClickButton', {
      buttonName: 'generateScript',
      languageCode,
      chatbotId,
    });
    // Reuses the subject if its text is unchanged. With 'rain' stored under `s1`, writing 'rain'
    // again generates from `s1`, while 'snow' first creates a new subject. A subject that has not
    // loaded yet never equals the text, so it leads to a new one, too.
    const usedId =
      scriptSubject === subject?.scriptSubject
        ? subjectId
        : await createSubject({ userId, chatbotId, scriptSubject });
    const next = await generate({ chatbotId, subjectId: usedId, threadId });
    // Sets both ids together, because the script is read by the pair. It takes `usedId`, since the
    // `subjectId` prop may still be the old one. Without a `scriptId` in the reply, the params and
    // the draft stay as they were.
    if (next.scriptId) navigation.setParams({ subjectId: usedId, scriptId: next.scriptId });
  }

  function send(content: string) {
    AnalyticsService.track('ClickButton', {
      buttonName: 'submitGeneratedScript',
      languageCode,
      chatbotId,
    });
    // Returns the promise, so the caller can wait for the update and learns of a failure.
    return update({ scriptId, subjectId, chatbotId, data: { sendToThread: true, content } });
  }

  return (
    <SituationGenerator
      subjectLabel={translations['app.ChatbotGeneratedScriptScreen.subject.title']}
      subjectPlaceholder={translations['app.ChatbotGeneratedScriptScreen.subject.placeholder']}
      writtenFrom={subject?.scriptSubject}
      generateTitle={translations['app.ChatbotGeneratedScriptScreen.button.generate']}
      onGenerate={write}
      isGenerating={isCreating || isGenerating}
      draft={draft}
      sendTitle={translations['app.ChatbotGeneratedScriptScreen.submit']}
      onSend={send}
    />
  );
}
