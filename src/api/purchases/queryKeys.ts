export const purchaseQueryKeys = {
  iapProducts: () => ['iapProducts'],
};
