import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { useOnBalanceTold } from '../points/queries';
import { getIAPProducts } from './requests';

/** Jam for money. What a person may still buy changes with each purchase. */
export function useListenIAPProducts() {
  const query = useQuery({ queryKey: queryKeys.iapProducts(), queryFn: getIAPProducts });
  useOnBalanceTold(() => query.refetch({ cancelRefetch: false }));
  return query;
}
