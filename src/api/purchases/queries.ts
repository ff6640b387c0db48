import { useQuery } from '@tanstack/react-query';

import { useOnBalanceTold } from '../points/queries';
import { purchaseQueryKeys } from './queryKeys';
import { getIAPProducts } from './requests';

/** Jam for money. What a person may still buy changes with each purchase. */
export function useListenIAPProducts() {
  const query = useQuery({
    queryKey: purchaseQueryKeys.iapProducts(),
    queryFn: getIAPProducts,
    // The balance is told then, which asks for them.
    refetchOnWindowFocus: false,
  });
  useOnBalanceTold(() => query.refetch({ cancelRefetch: false }));
  return query;
}
