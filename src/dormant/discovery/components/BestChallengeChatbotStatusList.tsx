/*
 * Draws a horizontal strip with one card per application: the character's icon and name, and a
 * chip for the state. The chips for pending and rejected applications open a modal with an
 * explanation, while the chip for an approved one only informs. The text of a rejection comes from
 * rejectionText.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ChatbotSettingDraft } from '@/api/chatbot-settings/records';
import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { ChatbotName } from '@/entities/character/ChatbotName';
import { useTranslations } from '@/i18n/useTranslations';
import { Chip } from '@/ui/controls/Chip';
import { AgreeModal } from '@/ui/dialogs/AgreeModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';
import { useAppearance } from '@/ui/theme/useAppearance';

import { rejectionText } from '../applications';

/**
 * The list draws the applications as they come, in the given order. Several for the same character
 * would give several cards, so a caller who wants one each has to reduce them first.
 */
type BestChallengeChatbotStatusListProps = { applications: readonly ChatbotSettingDraft[] };

/** The person's characters that have applied, with the state of each application. */
export function BestChallengeChatbotStatusList({
  applications,
}: BestChallengeChatbotStatusListProps) {
  const { translations } = useTranslations();
  // Without this, the title would stand above an empty strip. It comes after the hook, since hooks
  // must run in the same order on each render.
  if (applications.length === 0) return null;
  return (
    <View style={styles.section}>
      <ThemedText variant="h14" style={styles.title}>
        {translations['bestChallenge.apply.status']}
      </ThemedText>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {applications.map((draft) => (
          <ApplicationCard key={draft.id} draft={draft} />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The card passes only the id to the icon and the name, so the draft itself needs to carry no name
 * or picture.
 */
function ApplicationCard({ draft }: { draft: ChatbotSettingDraft }) {
  const { chatbotId } = draft;
  const { tokens } = useAppearance();
  return (
    <View style={[styles.card, { borderColor: tokens['base-grayscale-semiLight'] }]}>
      <ChatbotIcon chatbotId={chatbotId} size={60} />
      <ChatbotName chatbotId={chatbotId} variant="h18" numberOfLines={1} />
      <StatusChip draft={draft} />
    </View>
  );
}

/**
 * Each chip has its own modal hook, which is why this is a component and not a function called
 * inside the card. Both hooks run before the switch, whatever the status is.
 */
function StatusChip({ draft }: { draft: ChatbotSettingDraft }) {
  const { translations } = useTranslations();
  const { show } = useAsyncModal(AgreeModal);

  const explainWaiting = () =>
    show({
      title: translations['bestChallenge.pendingModal.title'],
      desc: translations['bestChallenge.pendingModal.text'],
    });
  // The text is put together at the press, not while the strip is drawn. The description is an
  // element here, because the reason gets its own box under the introduction.
  const explainRejection = () =>
    show({
      title: translations['chatbotSettingDraft.RejectedTitle'],
      desc: <Rejection reason={rejectionText(draft, translations)} />,
    });

  // The status decides both the look and whether a press does something. The chevron marks the
  // chips that open an explanation.
  switch (draft.status) {
    case 'PENDING':
      return (
        <Chip
          status="secondary"
          size="medium"
          disabled={false}
          label={translations.confirm_pending}
          rightComponent={<SvgIcon name="chevron-right" size={12} color={Palette.base._60} />}
          onPress={() => void explainWaiting()}
          style={styles.chip}
        />
      );
    case 'APPROVED':
      return <Chip status="success" size="medium" label={translations.Approved} />;
    case 'REJECTED':
      return (
        <Chip
          status="alert"
          size="medium"
          disabled={false}
          label={translations.Rejected}
          rightComponent={<SvgIcon name="chevron-right" size={12} color={Palette.base._0} />}
          onPress={() => void explainRejection()}
          style={styles.chip}
        />
      );
    // With a status that has no case here, the card still shows the icon and the name, just
    // without a chip.
    default:
      return null;
  }
}

/**
 * The reason may have two lines: the translated reason, and below it the reviewer's own words. The
 * line break comes from rejectionText.
 */
function Rejection({ reason }: { reason: string }) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  return (
    <View style={styles.rejection}>
      <ThemedText variant="p14">{translations['chatbotSettingDraft.RejectedSubText']}</ThemedText>
      <View style={[styles.reason, { backgroundColor: tokens['base-grayscale-light'] }]}>
        <ThemedText variant="p12" color={tokens['text-grayscale-secondary']}>
          {translations['ambassador.detail.content-reject-reason']}
        </ThemedText>
        <ThemedText variant="h14">{reason}</ThemedText>
      </View>
    </View>
  );
}

/**
 * At the greatest width of 160, the paddings and borders leave 160 - 16 - 2 = 142 points for the
 * name, which is cut to one line.
 */
const styles = StyleSheet.create({
  section: { gap: 12, paddingVertical: 20 },
  title: { paddingHorizontal: 20 },
  cards: { gap: 10, paddingHorizontal: 20 },
  card: {
    alignItems: 'center',
    gap: 8,
    minWidth: 120,
    maxWidth: 160,
    paddingHorizontal: 8,
    paddingVertical: 14,
    borderWidth: 1,
    borderRadius: 12,
  },
  chip: { flexDirection: 'row', gap: 4 },
  rejection: { gap: 12 },
  reason: { gap: 4, padding: 14, borderRadius: 12 },
});
