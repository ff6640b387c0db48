import type { IAPProduct } from './contract';

type Priced = Pick<IAPProduct, 'amount' | 'promotionAmount' | 'limitType' | 'isOnPromotion'>;

/** How much jam a product brings: more than its plain amount while it has an offer. */
export function jamOf({ amount, promotionAmount, limitType, isOnPromotion }: Priced): number {
  const hasOffer = limitType === 'firstTime' || isOnPromotion;
  return (hasOffer && promotionAmount) || amount;
}
