import { RefreshControl, ScrollView, View } from 'react-native';

import { useMyMultiProfiles } from '@/api/personas/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';

import { MultiProfileCreateButton } from '../components/MultiProfileCreateButton';
import { UserMultiProfileListItem } from '../components/UserMultiProfileListItem';

/** The personas of the signed-in person. */
export function UserMultiProfileListScreen() {
  const { translations } = useTranslations();
  const { data: personas = [], isLoading, isRefetching, refetch } = useMyMultiProfiles();
  return (
    <AppearanceSafeArea>
      <ScreenHeader title={translations['multiprofile.title']} leftComponent={<BackButton />} />
      {isLoading ? (
        <View style={{ flex: 1 }}>
          <CustomActivityIndicator loading />
        </View>
      ) : (
        <ScrollView
          refreshControl={<RefreshControl refreshing={isRefetching} onRefresh={refetch} />}
        >
          {personas.map(({ id }) => (
            <UserMultiProfileListItem key={id} multiProfileId={id} />
          ))}
          <MultiProfileCreateButton myMultiProfiles={personas} />
        </ScrollView>
      )}
    </AppearanceSafeArea>
  );
}
