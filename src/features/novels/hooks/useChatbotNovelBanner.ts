import { useChatbotNovelSetting } from '@/api/novels/setting';

export function useChatbotNovelBanner() {
  const { data: chatbotNovelSetting } = useChatbotNovelSetting();
  const { chatTicketBenefitEnabled, notice } = chatbotNovelSetting ?? {};
  const isComplete = Boolean(notice?.linkUrl && notice.image?.src && notice.image.aspectRatio);
  return {
    showChatbotNovelSystemBanner: chatTicketBenefitEnabled === true && isComplete,
    chatbotNovelSetting,
  };
}
