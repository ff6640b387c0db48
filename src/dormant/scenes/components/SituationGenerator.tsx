/*
 * Turns one line from the person into a draft, lets them edit it, and sends the result. The parent
 * owns the generated draft and the generating flag, while this component owns the typed line and
 * the edits. An edit is stored with the id of its draft, so a new draft takes over without any
 * reset. Both actions check their text first and answer a bad one with a toast. After a successful
 * send the component leaves the screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatbotGeneratedScriptStatus } from '@/api/generated-scripts/records';
import type { TextKey } from '@/i18n/texts';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { LabeledInput } from '@/ui/controls/LabeledInput';
import { LengthCounter } from '@/ui/controls/LengthCounter';
import { useLeaveQuestion } from '@/ui/dialogs/useLeaveQuestion';
import type { IconName } from '@/ui/icons/iconPaths';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

/**
 * Both limits are inclusive: a line of 100 passes and one of 101 is refused. The fields do not
 * stop the typing, so the checks before generating and sending are what keeps longer texts back.
 * Lengths are JavaScript string lengths, so an emoji can count as two or more.
 */
const LIMITS = { subject: 100, script: 500 };

export type SituationDraft = {
  /** The person's changes to a draft stay until a draft with another id replaces it. */
  id: string | number;
  /**
   * Text can be edited and sent at 'SUCCESS' alone. 'ERROR' shows the failure text, and any other
   * status shows the indicator.
   */
  status: ChatbotGeneratedScriptStatus;
  content: string;
};

type SituationGeneratorProps = {
  subjectLabel: string;
  subjectPlaceholder: string;
  /** The line from which the draft was written. The person can let the service write from it again. */
  writtenFrom?: string;
  generateTitle: string;
  /**
   * Gets the line exactly as typed. The parent reports progress through isGenerating and the
   * outcome through a new draft, so the resolved value is not used here.
   */
  onGenerate: (subject: string) => Promise<unknown>;
  /** True while the service writes another draft. */
  isGenerating: boolean;
  /** If it is missing, only the field for the line is shown. */
  draft?: SituationDraft;
  sendTitle: string;
  sendIconName?: IconName;
  /** The screen closes after this. */
  onSend: (script: string) => Promise<unknown>;
};

/** The service writes a situation from one line. The person can change it before they send it. */
export function SituationGenerator({
  subjectLabel,
  subjectPlaceholder,
  writtenFrom,
  generateTitle,
  onGenerate,
  isGenerating,
  draft,
  sendTitle,
  sendIconName,
  onSend,
}: SituationGeneratorProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const toast = useToast();
  const [subject, setSubject] = useState('');
  // Holds the changed text together with the id of the draft it belongs to. It stays undefined
  // until the first change.
  const [edited, setEdited] = useState<Pick<SituationDraft, 'id' | 'content'>>();
  const hasScript = draft?.status === 'SUCCESS';
  // A finished script counts as something to lose even if the person has not edited it, and so
  // does a line that has been typed but not yet used.
  const leave = useLeaveQuestion(hasScript || subject !== '');
  // An edit counts only while its draft is still the current one. Say draft 1 was changed and the
  // edit is { id: 1, content: 'B' }: 'B' is shown. When draft 2 arrives, 1 and 2 differ and the
  // text of draft 2 appears in the same render, with no effect to clear the old edit.
  const shown = edited && edited.id === draft?.id ? edited : draft;
  const script = shown?.content ?? '';

  // Takes a text key and not a message, so a misspelt key fails at compile time.
  const refuse = (reason: TextKey) =>
    toast.show({ message: translations[reason], status: 'error' });

  // The length is checked here and not by disabling the button, so the person learns from the
  // toast why nothing happened.
  function generate() {
    if (!subject) return refuse('app.ChatbotGeneratedScriptScreen.toast.subject.short');
    if (subject.length > LIMITS.subject)
      return refuse('app.ChatbotGeneratedScriptScreen.toast.subject.long');
    return onGenerate(subject);
  }

  // Checks and sends the text as shown, with the person's edits. Leaving has to wait for onSend:
  // if it rejects, leave is not reached and the edited text stays in the field for another try.
  async function send() {
    if (!script) return refuse('app.ChatbotGeneratedScriptScreen.toast.script.short');
    if (script.length > LIMITS.script)
      return refuse('app.ChatbotGeneratedScriptScreen.toast.script.long');
    await onSend(script);
    leave();
  }

  // The refresh icon appears when the typed line equals the one behind the current draft, since
  // the same line would be written from again; an empty line does not count as a match. While
  // another draft is being written, the old one stays mounted but disabled under the cover, and
  // the send button goes away so that the outgoing draft cannot be sent.
  return (
    <>
      <LabeledInput
        multiline
        label={subjectLabel}
        placeholder={subjectPlaceholder}
        value={subject}
        onChangeText={setSubject}
        bottomComponent={
          <View style={styles.below}>
            <ThemedText
              variant="p12"
              color={tokens['text-grayscale-tertiary']}
              style={styles.example}
            >
              {translations['app.ChatbotGeneratedScriptScreen.subject.description']}
            </ThemedText>
            <LengthCounter length={subject.length} limit={LIMITS.subject} form="spaced" />
          </View>
        }
      />
      <Button
        variant="border"
        size="medium"
        startIconName={subject && subject === writtenFrom ? 'refresh' : 'twinkle'}
        disabled={isGenerating}
        onPress={generate}
      >
        {generateTitle}
      </Button>
      {draft && (
        <View>
          <LabeledInput
            multiline
            label={translations['app.ChatbotGeneratedScriptScreen.script.title']}
            value={script}
            onChangeText={(content) => setEdited({ id: draft.id, content })}
            disabled={!hasScript || isGenerating}
            containerStyle={styles.script}
            bottomComponent={
              hasScript && (
                <LengthCounter length={script.length} limit={LIMITS.script} form="spaced" />
              )
            }
          />
          {(!hasScript || isGenerating) && (
            <View style={[styles.cover, { backgroundColor: tokens['base-grayscale-light'] }]}>
              {draft.status === 'ERROR' && !isGenerating ? (
                <ThemedText role="alert" variant="p14" style={styles.failure}>
                  {translations['app.ChatbotGeneratedScriptScreen.script.error']}
                </ThemedText>
              ) : (
                <CustomActivityIndicator loading />
              )}
            </View>
          )}
        </View>
      )}
      {hasScript && !isGenerating && (
        <Button startIconName={sendIconName} onPress={send}>
          {sendTitle}
        </Button>
      )}
    </>
  );
}

/**
 * The cover fills the wrapper around the script field and hides the old text while the field keeps
 * its place. The field's minHeight of 250 gives the cover its size even when the script is still
 * empty, so the layout does not jump when the text arrives.
 */
const styles = StyleSheet.create({
  below: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  example: { flex: 1 },
  script: { minHeight: 250 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    borderRadius: 10,
  },
  failure: { textAlign: 'center' },
});
