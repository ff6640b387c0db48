import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { UserIcon } from '@/entities/person/UserIcon';
import { UserChatbotIcon } from './UserChatbotIcon';

type MemberFaceProps = {
  /** If it is missing, the person speaks as themselves. */
  chatbotId?: string;
  /** If it is missing, the character speaks for itself. */
  userId?: string;
  size?: number;
};

/** The picture of a member of a group: a character, a person, or a person who plays a character. */
export function MemberFace({ chatbotId, userId, size = 36 }: MemberFaceProps) {
  if (!chatbotId) return <UserIcon uid={userId} size={size} />;
  if (!userId) return <ChatbotIcon chatbotId={chatbotId} size={size} />;
  return <UserChatbotIcon chatbotId={chatbotId} userId={userId} size={size} />;
}
