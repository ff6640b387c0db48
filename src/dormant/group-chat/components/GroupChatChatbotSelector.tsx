/*
 * Draws a horizontal strip: a scrolling row with a scene button, one button per loaded character
 * and an add button, then two buttons that stay in place beside it. The ids from the props go
 * through the chatbot queries, and speakersOf turns the loaded ones, together with the last
 * message, into entries that say who can speak and which mark to draw. A press on a character
 * hands its id to onSelect, and the other presses call their own callbacks. Nothing is kept in
 * state here, so the strip follows its props and the queries.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useChatbotsByChatbotIds } from '@/api/chatbots/queries';
import type { GroupChatMessage } from '@/api/group-chats/records';
import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { ChatbotName } from '@/entities/character/ChatbotName';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { TypingIndicator } from '@/ui/chat/TypingIndicator';
import { Touchable } from '@/ui/controls/Touchable';
import type { IconName } from '@/ui/icons/iconPaths';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';
import { verticalGradient } from '@/ui/theme/verticalGradient';
import { useToast } from '@/ui/toasts/useToast';

import { GroupChatLimits } from '../GroupChatLimits';
import { groupChatTexts } from '../texts';
import { speakersOf } from '../turns';

type GroupChatChatbotSelectorProps = {
  chatbotIds: readonly string[];
  /**
   * Gets the id of the pressed character. A character whose canSpeak is false has a disabled
   * button, so its press doesn't arrive here.
   */
  onSelect: (chatbotId: string) => unknown;
  /** True if the person can neither let a character speak, nor add one. */
  isButtonDisabled: boolean;
  onPressUserIcon: () => unknown;
  onPressAddChatbot: () => unknown;
  onPressRelationship: () => unknown;
  onPressSessionList: () => unknown;
  /**
   * The room is full once chatbotIds has this many entries. The same number is put into the error
   * toast, so the two can't disagree.
   */
  maxChatbotCount?: number;
  /**
   * Passed on to speakersOf, which uses it for the state of each character. It may be absent, as
   * in a room without messages.
   */
  lastMessage?: GroupChatMessage;
};

const texts = groupChatTexts.strip;

/** The characters of a room. A press on one lets it speak. */
export function GroupChatChatbotSelector({
  chatbotIds,
  onSelect,
  isButtonDisabled,
  onPressUserIcon,
  onPressAddChatbot,
  onPressRelationship,
  onPressSessionList,
  maxChatbotCount = GroupChatLimits.characters,
  lastMessage,
}: GroupChatChatbotSelectorProps) {
  const { screen } = useThreadAppTheme();
  const toast = useToast();
  // A query without data yields an empty array, which flatMap drops, so a character appears once
  // it has loaded. With three ids of which the second is still loading, this gives two ids and the
  // strip shows two characters.
  const known = useChatbotsByChatbotIds(chatbotIds).flatMap(({ data }) => data?.id ?? []);

  // The add button isn't disabled when the room is full, so that a press can explain why nobody
  // can be added.
  function add() {
    // Counts the ids from the props and not the loaded ones, so characters that are still loading
    // take up a place too. With a maximum of 5, four ids open the picker, while five fall through
    // to the toast.
    if (chatbotIds.length < maxChatbotCount) return onPressAddChatbot();
    const message = fillPlaceholders(groupChatTexts.addCharacter.tooMany, maxChatbotCount);
    toast.show({ message, status: 'error' });
  }

  // The divider and the last two buttons are outside the ScrollView, so they stay visible however
  // many characters there are. They also ignore isButtonDisabled: roles and members can be opened
  // while nobody may speak.
  return (
    <View style={[styles.strip, verticalGradient(screen.background._10, screen.background._30)]}>
      <ScrollView
        horizontal
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.speakers}
      >
        <StripButton
          icon="scene"
          label={texts.scene}
          disabled={isButtonDisabled}
          onPress={onPressUserIcon}
        />
        {speakersOf(known, lastMessage, isButtonDisabled).map(({ chatbotId, canSpeak, mark }) => (
          <StripButton
            key={chatbotId}
            label={<ChatbotName chatbotId={chatbotId} {...labelLook} color={screen.text._10} />}
            disabled={!canSpeak}
            onPress={() => onSelect(chatbotId)}
            style={!canSpeak && styles.silent}
          >
            <ChatbotIcon chatbotId={chatbotId} size={CIRCLE} />
            {mark === 'writing' && (
              <View style={styles.writing}>
                <View style={styles.dots}>
                  <TypingIndicator color={Palette.base._0} />
                </View>
              </View>
            )}
            {mark === 'ready' && (
              <View aria-hidden style={[styles.hand, { backgroundColor: screen.background._10 }]}>
                <ThemedText variant="p10">🤚</ThemedText>
              </View>
            )}
          </StripButton>
        ))}
        <StripButton icon="plus" label={texts.add} disabled={isButtonDisabled} onPress={add} />
      </ScrollView>
      <View style={[styles.divider, { backgroundColor: screen.text._50 }]} />
      <StripButton icon="relationship" label={texts.roles} onPress={onPressRelationship} />
      <StripButton icon="hamburger-menu" label={texts.members} onPress={onPressSessionList} />
    </View>
  );
}

type StripButtonProps = {
  /** An icon in a circle. For a picture, use `children`. */
  icon?: IconName;
  /**
   * A plain string gets the look of the strip from StripButton. An element is drawn as it is and
   * has to bring its own look, as ChatbotName does with labelLook.
   */
  label: ReactNode;
  disabled?: boolean;
  onPress: () => unknown;
  /**
   * False is allowed so that a caller can write a condition followed by a style. React Native
   * skips false entries in a style array.
   */
  style?: false | { opacity: number };
  children?: ReactNode;
};

function StripButton({ icon, label, disabled, onPress, style, children }: StripButtonProps) {
  const { screen } = useThreadAppTheme();
  return (
    <Touchable disabled={disabled} onPress={onPress} style={[styles.button, style]}>
      <View style={[styles.circle, { backgroundColor: screen.background._50 }]}>
        {icon && <SvgIcon name={icon} size={24} color={screen.text._10} />}
        {children}
      </View>
      {typeof label === 'string' ? (
        <ThemedText {...labelLook} color={screen.text._10}>
          {label}
        </ThemedText>
      ) : (
        label
      )}
    </Touchable>
  );
}

/**
 * Must be declared before the styles, which read it while the module loads. The portrait, the
 * round frame and the writing overlay share it, so they cover each other exactly: 36 wide with a
 * radius of 18.
 */
const CIRCLE = 36;

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 70,
    paddingRight: 12,
  },
  speakers: { alignItems: 'center', gap: 14, paddingHorizontal: 14, paddingVertical: 8 },
  divider: { width: 1, height: 40, opacity: 0.4 },
  button: { alignItems: 'center', gap: 4, maxWidth: 64 },
  silent: { opacity: 0.5 },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
  },
  label: { textAlign: 'center' },
  writing: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: hexToRGBA(Palette.base._100, 0.2),
  },
  dots: { transform: [{ scale: 0.5 }] },
  hand: { position: 'absolute', top: -4, right: -6, paddingHorizontal: 1, borderRadius: 8 },
});

/**
 * Has to come after the styles, because it reads styles.label at once. The components above can
 * use it since they run after the module has loaded. The const assertion keeps the variant a
 * literal type, which a spread into the text props needs.
 */
const labelLook = { variant: 'p10', numberOfLines: 1, style: styles.label } as const;
