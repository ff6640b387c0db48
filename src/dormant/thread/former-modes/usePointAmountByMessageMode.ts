import { useGlobalChatbotInstructionByMode } from '@/api/chat-modes/formerModes';
import { modelTypeContentId } from '@/dormant/shared/api/content-points/ContentId';
import { priceOf, useContentPoint } from '@/dormant/shared/api/content-points/queries';

import { pointAmountOf } from './rules';

/** The price of a message in a former mode, in jam. */
export function usePointAmountByMessageMode({ mode = '7jam_long_sentence' }: { mode?: string }) {
  const { data: contentPoint } = useContentPoint(modelTypeContentId[mode] ?? '');
  const { data: instruction } = useGlobalChatbotInstructionByMode(mode);
  return {
    pointAmount: pointAmountOf(mode, instruction, priceOf(contentPoint)),
    originalPriceForDisplay: instruction?.originalPrice ?? 0,
    promotionPriceForDisplay: instruction?.promotionPrice ?? 0,
  };
}
