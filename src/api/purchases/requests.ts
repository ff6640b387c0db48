import { httpClient } from '../client/HttpClient';
import type { BodyOf } from '../contract';

/** Without what a newer version of the app may sell besides jam. */
export async function getIAPProducts() {
  const { iapProducts } = await httpClient.get({ path: '/iap-products' });
  return iapProducts.filter(({ amount }) => amount > 0);
}

export async function createIapOrder(body: BodyOf<'POST /iap-orders'>) {
  const { order } = await httpClient.post({ path: '/iap-orders', body });
  return order;
}
