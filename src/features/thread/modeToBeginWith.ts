import type { ChatMode } from '@/api/chat-modes/contract';

const USUAL_MODE = 'STANDARD';

const priceOf = ({ price = 0, promotionPrice = price }: ChatMode) => promotionPrice;

/**
 * Which mode is chosen at first where there was none: the usual one, or the first that the person's
 * jam suffices for. Otherwise the first word of a newcomer would be refused.
 */
export function modeToBeginWith(modes: readonly ChatMode[], balance = Infinity): string {
  const usual = modes.find(({ id }) => id === USUAL_MODE);
  if (!usual || priceOf(usual) <= balance) return USUAL_MODE;
  const affordable = modes.find((mode) => !mode.disabled && priceOf(mode) <= balance);
  return affordable?.id ?? USUAL_MODE;
}
