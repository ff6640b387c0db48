/*
 * Turns the records of applications into what the screens show: the text for a rejection, and one
 * application per character. The functions are pure and get the texts as an argument, so they run
 * without React.
 */
import type { ChatbotSettingDraft } from '@/api/chatbot-settings/records';
import type { TextKey, Texts } from '@/i18n/texts';

/**
 * A code that is not listed here gets the default text. OTHER is left out because rejectionText
 * answers it before the lookup.
 */
const reasons = new Map<string, TextKey>([
  ['CHARACTER_LENGTH_LESS_THAN_200', 'bestChallenge.reject.character_length_less'],
  ['USE_OF_STOLEN_IMAGE', 'bestChallenge.reject.use_of_stolen_image'],
  ['NOT_OWN_CREATION', 'bestChallenge.reject.not_own_creation'],
  ['ONLY_CHARACTER_FEATURE', 'bestChallenge.reject.only_character_feature'],
  ['VIOLENT_DESCRIPTION', 'bestChallenge.reject.violent_description'],
  ['SEXUAL_CONTENT', 'bestChallenge.reject.sexual_content'],
  ['INAPPROPRIATE_ROMANCE', 'bestChallenge.reject.inappropriate_romance'],
  ['PEDOPHILIA_CONTENT', 'bestChallenge.reject.pedophilia_content'],
  ['LANGUAGE_MISMATCHED', 'bestChallenge.reject.language_mismatched'],
]);

type Rejection = Pick<ChatbotSettingDraft, 'rejectReason' | 'customRejectReason'>;

/** Why the application was rejected: in the person's language, and in the reviewer's own words. */
export function rejectionText({ rejectReason, customRejectReason = '' }: Rejection, texts: Texts) {
  // Must come before the lookup, or the default text would stand in front of the reviewer's words.
  if (rejectReason === 'OTHER') return customRejectReason;
  const reason = texts[reasons.get(rejectReason ?? '') ?? 'bestChallenge.reject.default_reason'];
  // The reviewer's words are added only to a given reason. With words but no reason, just the
  // default text is returned.
  return rejectReason && customRejectReason ? `${reason}\n${customRejectReason}` : reason;
}

/**
 * An undated application counts as 1970, so one with a present-day date replaces it.
 */
const timeOf = ({ updatedAt }: ChatbotSettingDraft) =>
  updatedAt === undefined ? 0 : new Date(updatedAt).getTime();

/** The latest application of each character, by the character's id. */
export function latestApplications(drafts: readonly ChatbotSettingDraft[]) {
  const latest = new Map<string, ChatbotSettingDraft>();
  for (const draft of drafts) {
    const known = latest.get(draft.chatbotId);
    // The strict comparison keeps the first of several with the same time. Replacing a value
    // leaves the character's place in the map, so the result follows the order in which characters
    // first appear.
    if (!known || timeOf(draft) > timeOf(known)) latest.set(draft.chatbotId, draft);
  }
  return latest;
}
