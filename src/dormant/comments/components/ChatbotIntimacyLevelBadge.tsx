import { useChatbotContactByUserId } from '@/api/contacts/queries';
import { PlainIntimacyLevelBadge } from '@/ui/controls/PlainIntimacyLevelBadge';

type ChatbotIntimacyLevelBadgeProps = { chatbotId: string; userId: string };

/** How close a person and a character are. It draws nothing if they have never met. */
export function ChatbotIntimacyLevelBadge(address: ChatbotIntimacyLevelBadgeProps) {
  const { data: contact } = useChatbotContactByUserId(address);
  return (
    contact && <PlainIntimacyLevelBadge intimacyLevel={contact.intimacyLevel ?? 1} size={10} />
  );
}
