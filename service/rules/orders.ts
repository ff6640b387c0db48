import type { IAPProduct } from '../../src/api/purchases/contract';
import { now } from '../clock';
import { type Product, records, save } from '../records';
import { endOfMonth, endOfWeek } from './chinaTime';
import { earn } from './jam';
import { reasons } from './reasons';

/** When a product can be bought again, by the time of the last purchase. A first offer never can. */
const limitEnds = {
  firstTime: () => Infinity,
  weekly: endOfWeek,
  monthly: endOfMonth,
};

/** A product as one person sees it. */
export function productFor(userId: string, product: Product): IAPProduct {
  const { id, limitType } = product;
  const paid = [...records('iap-orders').values()].flatMap((order) =>
    order.userId === userId && order.iapProductId === id && order.paidAt ? [order.paidAt] : [],
  );
  if (!limitType || paid.length === 0) return { ...product, isLimited: false };
  const end = limitEnds[limitType](Math.max(...paid));
  if (end <= now()) return { ...product, isLimited: false };
  return { ...product, isLimited: true, ...(end < Infinity && { nextAvailableAt: end }) };
}

/** How much jam a product brings. */
export function creditOf({ limitType, isOnPromotion, amount, promotionAmount = amount }: Product) {
  const hasOffer = limitType === 'firstTime' || isOnPromotion;
  return hasOffer ? promotionAmount : amount;
}

/** An order by the token that the publisher knows it by, and what was ordered. */
export function orderBy(orderToken: string) {
  const order = [...records('iap-orders').values()].find((each) => each.orderToken === orderToken);
  const product = records('iap-products').get(order?.iapProductId ?? '');
  return order && product && { order, product };
}

/**
 * What the publisher tells the service of a payment. The first time an order is told, its jam is
 * credited. False when the order can no longer be paid.
 */
export function payOrder(orderToken: string): boolean {
  const found = orderBy(orderToken);
  if (!found) return false;
  const { order, product } = found;
  if (order.paidAt) return true;
  // Another order for it may have been paid since this one was made.
  if (productFor(order.userId, product).isLimited) return false;
  save('iap-orders', { ...order, paidAt: now() });
  earn(order.userId, creditOf(product), reasons.purchase);
  return true;
}
