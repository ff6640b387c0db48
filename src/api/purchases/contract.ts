/** How often a person may buy a product: once at all, in a week, in a month. */
export type IapLimitType = 'firstTime' | 'weekly' | 'monthly';

/** Jam for money, as one person sees it. */
export type IAPProduct = {
  id: string;
  /** The name that usage events give it. */
  productId: string;
  amount: number;
  /** The jam under the product's offer, in place of `amount`. */
  promotionAmount?: number;
  price: number;
  /** Only decides where in the list the product stands. */
  promotionPrice?: number;
  limitType?: IapLimitType;
  /** The person has used up the limit for now. */
  isLimited: boolean;
  nextAvailableAt?: number;
  isOnPromotion: boolean;
};

export type IapOrder = {
  /** Only an order that is "PENDING" can be paid. */
  status: string;
  tesselOrderInfo?: { orderToken?: string };
};

export type PurchaseContract = {
  'GET /iap-products': { answer: { iapProducts: IAPProduct[] } };
  'POST /iap-orders': {
    body: { uid: string; iapProductId: string; platform: 'android' | 'ios' };
    answer: { order: IapOrder };
  };
};
