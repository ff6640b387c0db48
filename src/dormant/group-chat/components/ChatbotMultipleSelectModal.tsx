/*
 * Offers a dialog in which a person picks an exact number of characters, and returns their ids.
 * Two queries are merged into one list without duplicates, and excluded ids are filtered out of
 * it. The picks are kept as ids in local state. Finishing is possible only at the exact number and
 * resolves the dialog with them, while closing just hides it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useMyChatbots } from '@/api/chatbots/queries';
import { NoCharacters } from '@/dormant/shared/components/NoCharacters';
import { useMyThreadChatbots } from '@/dormant/shared/hooks/useMyThreadChatbots';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';
import { PickerCard } from '@/ui/dialogs/PickerCard';
import { ThemedText } from '@/ui/text/ThemedText';

import { groupChatTexts } from '../texts';
import { GroupChatSelectCard } from './GroupChatSelectCard';

const texts = groupChatTexts.picker;

type Params = {
  /** How many characters the person has to pick. */
  number?: number;
  excludeChatbotIds?: readonly string[];
  title?: string;
};

/** In the order in which the person picked them. */
type Answer = { chatbotIds: string[] };

/** The person's own characters, then the others with whom they talk. */
function useKnownCharacters() {
  const mine = useMyChatbots();
  const others = useMyThreadChatbots();
  const sources = [mine, others];
  // A source is loading while it has neither data nor an error, so one that failed does not hold
  // up the other.
  const isLoading = sources.some(({ data, error }) => !data && !error);
  const isKnown = sources.some(({ data }) => data);
  // Keyed by id, so a character from both sources appears once. A Map keeps the place of the first
  // entry and the value of the last: [a, b] and [b, c] give a, b, c, with b's record from the
  // second source.
  const all = new Map(sources.flatMap(({ data = [] }) => data.map((each) => [each.id, each])));
  // While a source is loading, neither data nor error is given. If one fails and the other
  // succeeds, both are set.
  return {
    data: isKnown && !isLoading ? [...all.values()] : undefined,
    error: isLoading ? null : (mine.error ?? others.error),
    refetch: () => Promise.all(sources.map(({ refetch }) => refetch())),
  };
}

function ChatbotMultipleSelectModalBody({
  number = 1,
  excludeChatbotIds = [],
  title = texts.title,
  resolveAndHide,
  hide,
}: Params & AsyncModalProps<Answer>) {
  const characters = useKnownCharacters();
  // Undefined means that no list is known, and an empty list that nobody is left to offer. The
  // loading state below depends on this difference.
  const offered = characters.data?.filter(({ id }) => !excludeChatbotIds.includes(id));
  const [chatbotIds, setChatbotIds] = useState<string[]>([]);

  const toggle = ({ id }: Chatbot, isPicked: boolean) =>
    setChatbotIds((picked) => {
      if (isPicked) return picked.filter((each) => each !== id);
      // At the limit a further pick changes nothing. With `number` 2 and [a, b], picking c keeps
      // [a, b]; after a is taken out, picking c gives [b, c].
      return picked.length < number ? [...picked, id] : picked;
    });

  // An error without a list ends the loading state, so the card shows `NoCharacters`, which
  // receives the error and `refetch`. It also appears if the exclusions leave nobody.
  return (
    <PickerCard
      title={title}
      isLoading={!offered && !characters.error}
      canFinish={chatbotIds.length === number}
      onFinish={() => void resolveAndHide({ chatbotIds })}
      onClose={hide}
    >
      {offered?.length ? (
        <View style={styles.cards}>
          <ThemedText variant="p14">{fillPlaceholders(texts.hint, number)}</ThemedText>
          {offered.map((chatbot) => (
            <GroupChatSelectCard
              key={chatbot.id}
              item={chatbot}
              selected={chatbotIds.includes(chatbot.id)}
              handlePressItem={toggle}
            />
          ))}
        </View>
      ) : (
        <NoCharacters characters={{ ...characters, data: offered }} />
      )}
    </PickerCard>
  );
}

/**
 * Asks for a certain number of characters. The person can choose their own ones, and those with
 * whom they talk.
 */
export const ChatbotMultipleSelectModal = createAsyncModal<Params, Answer>(
  'ChatbotMultipleSelectModal',
  ChatbotMultipleSelectModalBody,
);

const styles = StyleSheet.create({ cards: { gap: 10 } });
