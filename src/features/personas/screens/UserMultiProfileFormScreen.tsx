import { useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import type { UserMultiProfile } from '@/api/personas/contract';
import {
  useCreateMyMultiProfileMutation,
  useDeleteMyMultiProfileMutation,
  useUpdateMyMultiProfileMutation,
} from '@/api/personas/mutations';
import { useMyMultiProfileById } from '@/api/personas/queries';
import { useImageCropPicker, useImageUpload } from '@/features/device';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { NO_PROFILE_IMAGE_URL } from '@/ui/identity/ChatbotPicture';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { FormScroll } from '@/ui/layout/FormScroll';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

import { CreateMultiProfileForm } from '../components/CreateMultiProfileForm';
import { PersonaPicture } from '../components/PersonaPicture';
import { personaComplaint, personaValuesOf } from '../personaValues';

/** A second press within this time is an accidental double tap. */
const ECHO = 1000;

/** Creates a persona, or changes one. */
export function UserMultiProfileFormScreen() {
  const { profileId = '' } = useScreenParams('UserMultiProfileForm') ?? {};
  const { data: persona } = useMyMultiProfileById(profileId);
  // The form keeps what the person typed, even if the record changes meanwhile.
  const [opened, setOpened] = useState(persona);
  if (persona && !opened) setOpened(persona);

  if (profileId && !opened) {
    return (
      <AppearanceSafeArea>
        <ScreenHeader leftComponent={<BackButton />} />
        <CustomActivityIndicator loading absoluteFill={false} style={styles.belowHeader} />
      </AppearanceSafeArea>
    );
  }
  return <PersonaForm persona={opened ?? undefined} />;
}

function PersonaForm({ persona }: { persona?: UserMultiProfile }) {
  const { translations, appLanguage } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  const toast = useToast();
  const confirm = useConfirm();
  const { selectedImages, setSelectedImages, openImagePicker } = useImageCropPicker([], {
    cropping: true,
  });
  const uploadImage = useImageUpload();
  const create = useCreateMyMultiProfileMutation();
  const update = useUpdateMyMultiProfileMutation();
  const remove = useDeleteMyMultiProfileMutation();
  const form = useForm({ defaultValues: personaValuesOf(persona), mode: 'all' });
  const [profileImageUrl, setProfileImageUrl] = useState(persona?.profileImageUrl ?? '');
  const pressedAt = useRef(0);
  const [picked] = selectedImages;

  async function uploadPicked(): Promise<string | null> {
    if (!picked) return profileImageUrl || NO_PROFILE_IMAGE_URL;
    const address = await uploadImage(picked);
    if (!address) return null;
    // A second attempt does not upload the picture again.
    setProfileImageUrl(address);
    setSelectedImages([]);
    return address;
  }

  const save = form.handleSubmit(
    async (values) => {
      const address = await uploadPicked();
      if (!address) return;
      const data = { ...values, profileImageUrl: address };
      const saving = persona
        ? update.mutateAsync({ profileId: persona.id, data: { ...persona, ...data } })
        : create.mutateAsync(data);
      await saving.then(navigation.goBack, () => undefined);
    },
    () => {
      const message = personaComplaint(form.getValues(), appLanguage, translations);
      if (message) toast.show({ message, status: 'error', iconLeft: 'alert-circle-border' });
    },
  );

  function submit() {
    const now = Date.now();
    // While the screen slides away it still takes presses.
    if (now - pressedAt.current < ECHO || !navigation.isFocused()) return undefined;
    pressedAt.current = now;
    return save();
  }

  async function deletePersona({ id }: UserMultiProfile) {
    const isSure = await confirm({
      title: translations['multiprofile.delete.alert.title'],
      description: translations['multiprofile.delete.alert.text'],
      confirmTitle: translations['button.delete'],
      isDestructive: true,
    });
    if (!isSure) return;
    await remove.mutateAsync(id).then(
      () => {
        toast.show({ message: translations['multiprofile.delete.success.message'] });
        navigation.goBack();
      },
      () => undefined,
    );
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader
        leftComponent={<BackButton />}
        rightComponent={
          <Touchable onPress={submit}>
            <ThemedText variant="h16" color={tokens['text-pink-primary']}>
              {translations.complete}
            </ThemedText>
          </Touchable>
        }
      />
      <FormScroll contentContainerStyle={styles.page}>
        <PersonaPicture uri={picked?.path ?? profileImageUrl} onPress={() => openImagePicker()} />
        <CreateMultiProfileForm control={form.control} />
        {persona && (
          <Button variant="disabled" startIconName="trash" onPress={() => deletePersona(persona)}>
            {translations['multiprofile.delete.title']}
          </Button>
        )}
      </FormScroll>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  belowHeader: { flex: 1 },
  page: { gap: 24, padding: 20, paddingBottom: 40 },
});
