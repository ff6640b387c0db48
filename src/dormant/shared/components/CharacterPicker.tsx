/*
 * Draws a card in which the person picks one character or their own profile. The presses change
 * one piece of local state, the chosen id, and nothing is answered until the card is finished.
 * Then the id is matched against the loaded characters, and both go to the caller as one result.
 * The rows come from a filtered view of the same query result, which the caller hands in, so this
 * code does no loading itself.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useAuthUser } from '@/api/session/authState';
import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { getChatbotName } from '@/entities/character/useChatbotName';
import { UserIcon } from '@/entities/person/UserIcon';
import { fixedTexts } from '@/i18n/fixedTexts';
import { useTranslations } from '@/i18n/useTranslations';
import { ChoiceGroup } from '@/ui/controls/ChoiceGroup';
import { ChoiceRow } from '@/ui/controls/ChoiceRow';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { PickerCard } from '@/ui/dialogs/PickerCard';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { NoCharacters, type OfferedCharacters } from './NoCharacters';

export type CharacterPickerParams = {
  title?: string;
  /** Selected at the start. By default, this is the person's own profile. */
  defaultChatbotId?: string;
  /** Shows the person's own profile above the characters. */
  showUser?: boolean;
  /** Tells people without characters what they can do. */
  emptyMessage?: string;
};

export type ChatbotSelectResult = {
  /** Empty if the person chose their own profile, or nobody. */
  chatbotId: string;
  /**
   * Also null if the loaded characters do not contain the id, so a filled `chatbotId` does not
   * promise a record.
   */
  chatbot: Chatbot | null;
};

type CharacterPickerProps = {
  characters: OfferedCharacters;
  /**
   * Says which characters are listed. The result can still be a character that was selected at the
   * start and is not listed.
   */
  isListed?: (character: Chatbot) => boolean;
} & CharacterPickerParams &
  AsyncModalProps<ChatbotSelectResult>;

/** Lets the person choose one of these characters, or themselves. */
export function CharacterPicker({
  characters,
  isListed = () => true,
  title: ownTitle,
  defaultChatbotId = '',
  showUser = true,
  emptyMessage,
  resolveAndHide,
  hide,
}: CharacterPickerProps) {
  const { translations, appLanguage } = useTranslations();
  const title = ownTitle ?? translations['app.chatbotSelectModal.defaultTitle'];
  const user = useAuthUser();
  // The default counts for the first render only, and a new value later does not move the choice.
  // The empty id marks the profile row as chosen, or no row if `showUser` is false.
  const [chosenId, setChosenId] = useState(defaultChatbotId);
  // Empty while there is no data, and also if the filter lets nothing through. `NoCharacters`
  // tells these cases apart by looking at `data` itself.
  const listed = characters.data?.filter(isListed) ?? [];

  // Looks in all the loaded characters, not in `listed`. If 'a' is the default but filtered out,
  // no row is marked, and finishing at once still gives 'a' with its record.
  const finish = () =>
    void resolveAndHide({
      chatbotId: chosenId,
      chatbot: characters.data?.find(({ id }) => id === chosenId) ?? null,
    });

  // An error ends the loading state even without data, since the card must then show the failure
  // and its retry.
  return (
    <PickerCard
      title={title}
      isLoading={!characters.data && !characters.error}
      onFinish={finish}
      onClose={hide}
    >
      <ChoiceGroup label={title} style={styles.choices}>
        {showUser && (
          <>
            <ChoiceRow
              look="frame"
              isChosen={chosenId === ''}
              onChoose={() => setChosenId('')}
              picture={<UserIcon uid={user?.id} />}
              title={<Name>{user?.nickname}</Name>}
              text={<Note>{translations['app.chatbotSelectModal.myProfile']}</Note>}
            />
            <ThemedText variant="h14" style={styles.label}>
              {translations['app.chatbotSelectModal.myCharacters']}
            </ThemedText>
          </>
        )}
        {listed.map((chatbot) => (
          <ChoiceRow
            key={chatbot.id}
            look="frame"
            isChosen={chatbot.id === chosenId}
            onChoose={() => setChosenId(chatbot.id)}
            picture={<ChatbotIcon chatbotId={chatbot.id} size={60} />}
            title={<Name>{getChatbotName(chatbot, appLanguage)}</Name>}
            text={
              chatbot.creatorName ? (
                <Note>{`${fixedTexts.names.by} ${chatbot.creatorName}`}</Note>
              ) : null
            }
          />
        ))}
        {listed.length === 0 && <NoCharacters characters={characters} advice={emptyMessage} />}
      </ChoiceGroup>
    </PickerCard>
  );
}

const Name = ({ children }: { children: string | undefined }) => (
  <ThemedText variant="h16" style={styles.name}>
    {children}
  </ThemedText>
);

function Note({ children }: { children: string }) {
  const { tokens } = useAppearance();
  return (
    <ThemedText variant="p12" color={tokens['text-grayscale-tertiary']}>
      {children}
    </ThemedText>
  );
}

const styles = StyleSheet.create({
  name: { flexShrink: 1 },
  choices: { gap: 10 },
  label: { marginTop: 22 },
});
