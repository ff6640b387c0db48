import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import type { UserMultiProfile } from '@/api/personas/contract';
import {
  useCreateMyMultiProfileMutation,
  useUpdateMyMultiProfileMutation,
} from '@/api/personas/mutations';
import { useMyMultiProfileById } from '@/api/personas/queries';
import { useImageCropPicker, useImageUpload } from '@/features/device';
import { PictureButton } from '@/ui/controls/PictureButton';
import { NO_PROFILE_IMAGE_URL } from '@/ui/identity/ChatbotPicture';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { FormScreen } from '@/ui/layout/FormScreen';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';

import { CreateMultiProfileForm } from '../components/CreateMultiProfileForm';
import { DeletePersonaButton } from '../components/DeletePersonaButton';
import { personaValuesOf, type PersonaValues } from '../personaValues';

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
  const { selectedImages, setSelectedImages, openImagePicker } = useImageCropPicker([], {
    cropping: true,
  });
  const uploadImage = useImageUpload();
  const { mutateAsync: create } = useCreateMyMultiProfileMutation();
  const { mutateAsync: update } = useUpdateMyMultiProfileMutation();
  const form = useForm({ defaultValues: personaValuesOf(persona), mode: 'all' });
  const picture = useWatch({ control: form.control, name: 'profileImageUrl' });
  const [picked] = selectedImages;

  const showPicture = (address: string) =>
    form.setValue('profileImageUrl', address, { shouldDirty: true });

  const pickPicture = () =>
    openImagePicker({ onSelectedImage: ([image]) => image && showPicture(image.path) });

  async function save(values: PersonaValues) {
    let profileImageUrl = values.profileImageUrl || NO_PROFILE_IMAGE_URL;
    if (picked) {
      const address = await uploadImage(picked);
      if (!address) return false;
      profileImageUrl = address;
      // A second attempt does not upload the picture again.
      showPicture(address);
      setSelectedImages([]);
    }
    const data = { ...values, profileImageUrl };
    return persona
      ? update({ profileId: persona.id, data: { ...persona, ...data } })
      : create(data);
  }

  return (
    <FormScreen form={form} onSave={save}>
      <PictureButton uri={picture} onPress={pickPicture} />
      <CreateMultiProfileForm control={form.control} />
      {persona && <DeletePersonaButton personaId={persona.id} />}
    </FormScreen>
  );
}

const styles = StyleSheet.create({ belowHeader: { flex: 1 } });
