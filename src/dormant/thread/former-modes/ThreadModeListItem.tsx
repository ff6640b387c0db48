/*
 * Shows one mode as a row to choose, with its badges, price and notes. The row keeps no state: it
 * compares its mode with the selected one and reports presses to its parent, which also shows the
 * notes. Priority modes have a frame and a short description, while the others have a ring and an
 * info button that opens the long description.
 */
import dayjs from 'dayjs';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GlobalChatbotInstruction } from '@/api/chat-modes/formerModes';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { Chip } from '@/ui/controls/Chip';
import { ChoiceRow } from '@/ui/controls/ChoiceRow';
import { IconButton } from '@/ui/controls/IconButton';
import { ThemedText } from '@/ui/text/ThemedText';

import { PriceDisplay } from './PriceDisplay';
import { pointsOf } from './rules';

/**
 * The description can be an element because the long one is rendered as a list of points.
 */
export type ModeNote = { title: string; description: string | ReactElement };

type ThreadModeListItemProps = {
  mode: GlobalChatbotInstruction;
  /**
   * The mode field of the selected mode, not its id.
   */
  selectedMode?: string;
  intimacyLevel: number;
  intimacyScore: number;
  setSelectedMode: (mode: GlobalChatbotInstruction) => unknown;
  /** Shows what a mode is, or when it ends. */
  onShowNote: (note: ModeNote) => unknown;
};

/** One of the modes that rooms had before the current ones. */
export function ThreadModeListItem({
  mode,
  selectedMode,
  intimacyLevel,
  intimacyScore,
  setSelectedMode,
  onShowNote,
}: ThreadModeListItemProps) {
  const { translations: texts, appLanguage } = useTranslations();
  const { title = '', label, isPriority, minimumIntimacyLevel, minimumIntimacyScore } = mode;
  // A mode can be paused in some languages only. The row is then faded and can't be chosen.
  const isPaused = mode.disabledLanguageCodes?.includes(appLanguage) ?? false;
  // Both minimums must be reached, and a missing one counts as 0. With minimums of 3 and 50, level
  // 3 with a score of 40 isn't enough. This only sets the look of a badge: the row can still be
  // chosen, and the obstacle is explained on saving.
  const isOpen =
    intimacyLevel >= (minimumIntimacyLevel ?? 0) && intimacyScore >= (minimumIntimacyScore ?? 0);

  // Takes milliseconds, as deprecatedAt holds them, and shows the time in the zone of the device.
  const showEnd = (end: number) => {
    // The format pads with zeros and has spaces only between the parts, so the split gives exactly
    // four. 5 March, 9:07 becomes 03, 05, 09 and 07.
    const [month, day, hour, minute] = dayjs(end).format('MM DD HH mm').split(' ');
    return onShowNote({
      title: fillPlaceholders(texts['chatbotthreadmodemodal.endingSoon.title'], {
        modename: title,
      }),
      description: fillPlaceholders(texts['chatbotthreadmodemodal.endingSoon.desc'], {
        month,
        day,
        hour,
        minute,
      }),
    });
  };
  // A mode without a long description gets a note with its title and an empty list.
  const showDescription = () =>
    onShowNote({
      title: fillPlaceholders(texts['chatbotthreadmodemodal.modeitemtitle'], { modename: title }),
      description: <Points description={mode.longDescription ?? ''} />,
    });

  // The badge for the minimums needs both of them to be above 0. A mode with only one has no such
  // badge, though obstacleTo still checks that one.
  const badges = (
    <>
      {mode.isAdult && <Chip status="alert" label="19" />}
      {mode.isTitleItem && (
        <Chip status="border" label={texts['app.chatbotThread.modeSelectModal.titleItem']} />
      )}
      {(mode.isBetaTester || mode.isTestMode) && <Chip status="green" label="Beta" />}
      {label && <Chip status="secondary" label={label} />}
      {minimumIntimacyLevel && minimumIntimacyScore ? (
        <Chip
          status={isOpen ? 'pink' : 'off'}
          label={
            texts[
              isOpen
                ? 'chatbotthreadmodemodal.modeitemavailable'
                : 'chatbotthreadmodemodal.modeiteminavailable'
            ]
          }
        />
      ) : null}
      {!isPriority && (
        <IconButton
          name="info-circle"
          label={fillPlaceholders(texts['chatbotthreadmodemodal.modeitemtitle'], {
            modename: title,
          })}
          variant="naked"
          size={16}
          onPress={showDescription}
        />
      )}
      {mode.deprecatedAt ? (
        <Chip
          status="alert"
          disabled={false}
          label={texts['chatbotthreadmodemodal.label.endingSoon']}
          onPress={() => showEnd(mode.deprecatedAt ?? 0)}
        />
      ) : null}
      {isPaused && (
        <Chip status="off" label={texts['chatbotthreadmodemodal.modeTemporarilyDisabled']} />
      )}
    </>
  );

  return (
    <ChoiceRow
      look={isPriority ? 'frame' : 'ring'}
      isChosen={mode.mode === selectedMode}
      onChoose={() => setSelectedMode(mode)}
      disabled={isPaused}
      title={title}
      mark={badges}
      text={
        <View style={styles.details}>
          {isPriority && <ThemedText variant="p13">{mode.shortDescription}</ThemedText>}
          <PriceDisplay
            mode={mode}
            jam={texts.jam}
            costLabel={texts['chatbotthreadmodemodal.modeitemmessagecost']}
          />
        </View>
      }
      style={isPaused && styles.paused}
    />
  );
}

/**
 * pointsOf has already removed the separators and empty parts, so each entry becomes one line with
 * its own bullet.
 */
const Points = ({ description }: { description: string }) => (
  <View>
    {pointsOf(description).map(({ text, isBold }) => (
      <ThemedText key={text} variant={isBold ? 'h14' : 'p14'}>{`• ${text}`}</ThemedText>
    ))}
  </View>
);

const styles = StyleSheet.create({
  details: { gap: 4 },
  paused: { opacity: 0.5 },
});
