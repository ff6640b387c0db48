import { useQuery } from '@tanstack/react-query';

import { type PermissionFeature, useAppPermissions } from '@/features/device';

type States = Partial<Record<PermissionFeature, boolean>>;

const queryKey = ['permissionStates'];

/** Which permissions the app has. Asked anew whenever the person comes back from the phone's settings. */
export function usePermissionStates(features: readonly PermissionFeature[]) {
  const { checkPermissionStatus, requestPermissionForFeature } = useAppPermissions();
  const { data: states = {}, refetch } = useQuery({
    queryKey,
    async queryFn(): Promise<States> {
      const entries = features.map(async (feature) => [
        feature,
        (await checkPermissionStatus(feature)) === 'granted',
      ]);
      return Object.fromEntries(await Promise.all(entries));
    },
  });

  async function request(feature: PermissionFeature) {
    await requestPermissionForFeature(feature);
    await refetch();
  }

  return { states, request };
}
