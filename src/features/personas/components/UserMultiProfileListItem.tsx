import { StyleSheet } from 'react-native';

import { useMyMultiProfileById } from '@/api/personas/queries';
import { Touchable } from '@/ui/controls/Touchable';
import { UserMultiProfileIcon } from '@/ui/identity/UserMultiProfileIcon';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';

export function UserMultiProfileListItem({ multiProfileId }: { multiProfileId: string }) {
  const navigation = useScreenNavigation();
  const { data: persona } = useMyMultiProfileById(multiProfileId);
  return (
    <Touchable
      onPress={() => navigation.navigate('UserMultiProfileForm', { profileId: multiProfileId })}
      style={styles.row}
    >
      <UserMultiProfileIcon multiProfileId={multiProfileId} size={40} />
      <ThemedText variant="Bd16" numberOfLines={1} style={styles.name}>
        {persona?.name}
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  name: { flex: 1 },
});
