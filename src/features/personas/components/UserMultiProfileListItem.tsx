import { StyleSheet } from 'react-native';

import { useMyMultiProfileById } from '@/api/personas/queries';
import { UserMultiProfileIcon } from '@/entities/person/UserMultiProfileIcon';
import { Row } from '@/ui/controls/Row';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

export function UserMultiProfileListItem({ multiProfileId }: { multiProfileId: string }) {
  const navigation = useScreenNavigation();
  const { data: persona } = useMyMultiProfileById(multiProfileId);
  return (
    <Row
      onPress={() => navigation.navigate('UserMultiProfileForm', { profileId: multiProfileId })}
      picture={<UserMultiProfileIcon multiProfileId={multiProfileId} size={40} />}
      title={persona?.name ?? ''}
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 20, paddingVertical: 12 } });
