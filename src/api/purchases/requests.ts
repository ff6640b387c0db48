import { httpClient } from '../client/HttpClient';
import type { BodyOf } from '../contract';

export async function getIAPProducts() {
  const { iapProducts } = await httpClient.get({ path: '/iap-products' });
  return iapProducts;
}

export async function createIapOrder(body: BodyOf<'POST /iap-orders'>) {
  const { order } = await httpClient.post({ path: '/iap-orders', body });
  return order;
}
