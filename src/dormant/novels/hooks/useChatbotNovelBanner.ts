/*
 * Decides from the loaded setting whether the banner can show; an empty link, image address or an
 * aspect ratio of 0 counts as missing.
 */
import { useChatbotNovelSetting } from '@/api/novels/setting';

export function useChatbotNovelBanner() {
  const { data: chatbotNovelSetting, isPending } = useChatbotNovelSetting();
  const { chatTicketBenefitEnabled, notice } = chatbotNovelSetting ?? {};
  const isComplete = Boolean(notice?.linkUrl && notice.image?.src && notice.image.aspectRatio);
  return {
    isPending,
    showChatbotNovelSystemBanner: chatTicketBenefitEnabled === true && isComplete,
    chatbotNovelSetting,
  };
}
