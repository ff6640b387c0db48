import { useQuery, useQueryClient } from '@tanstack/react-query';

import { jsonStorage } from '@/platform/useStorage';

/**
 * A choice that is kept on the phone until the person signs out, and how to change it. Undefined
 * until it is read.
 */
export function useStoredSetting<Value extends string | null>(
  key: string,
  initial: Value,
): readonly [Value | undefined, (value: Value) => void] {
  const queryClient = useQueryClient();
  const queryKey = ['storedSetting', key];
  const { data } = useQuery({
    queryKey,
    async queryFn() {
      const stored = await jsonStorage.getData(key);
      return typeof stored === 'string' ? (stored as Value) : initial;
    },
    staleTime: Infinity,
  });

  function change(value: Value) {
    queryClient.setQueryData(queryKey, value);
    void jsonStorage.setData({ key, value });
  }
  return [data, change];
}
