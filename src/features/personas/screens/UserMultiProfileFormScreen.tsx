import { useState } from 'react';
import { useForm } from 'react-hook-form';

import type { UserMultiProfile } from '@/api/personas/contract';
import {
  useCreateMyMultiProfileMutation,
  useUpdateMyMultiProfileMutation,
} from '@/api/personas/mutations';
import { useMyMultiProfileById, useMyMultiProfiles } from '@/api/personas/queries';
import { NO_PROFILE_IMAGE_URL } from '@/entities/character/ChatbotPicture';
import { useFormPicture } from '@/features/device';
import { useTranslations } from '@/i18n/useTranslations';
import { PictureButton } from '@/ui/controls/PictureButton';
import { FormScreen } from '@/ui/forms/FormScreen';
import { EditedFields } from '@/ui/kept-forms/EditedFields';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListNotice } from '@/ui/lists/ListNotice';
import { MissingPage } from '@/ui/lists/MissingPage';

import { CreateMultiProfileForm } from '../components/CreateMultiProfileForm';
import { DeletePersonaButton } from '../components/DeletePersonaButton';
import { personaFormName, personaValuesOf, type PersonaValues } from '../personaValues';

/** Creates or edits a persona. */
export function UserMultiProfileFormScreen() {
  const { profileId = '' } = useScreenParams('UserMultiProfileForm') ?? {};
  const { translations } = useTranslations();
  const { data: persona, error, refetch } = useMyMultiProfileById(profileId);
  // The form keeps what the person has typed, even if the record changes in the meantime.
  const [opened, setOpened] = useState(persona);
  if (persona && !opened) setOpened(persona);

  if (!profileId) return <NewPersonaForm />;
  if (opened) return <PersonaForm persona={opened} />;
  return (
    <AppearanceSafeArea>
      <ScreenHeader leftComponent={<BackButton />} />
      {persona === null ? (
        <ListNotice text={translations['multiprofile.delete.success.message']} isCentred />
      ) : (
        <MissingPage error={error} refetch={refetch} />
      )}
    </AppearanceSafeArea>
  );
}

function NewPersonaForm() {
  const { data: personas } = useMyMultiProfiles();
  return <PersonaForm others={personas?.map(({ id }) => id)} />;
}

type PersonaFormProps = { persona?: UserMultiProfile } & Pick<PersonaValues, 'others'>;

function PersonaForm({ persona, others }: PersonaFormProps) {
  const { translations } = useTranslations();
  const { mutateAsync: create } = useCreateMyMultiProfileMutation();
  const { mutateAsync: update } = useUpdateMyMultiProfileMutation();
  const form = useForm<PersonaValues>({
    defaultValues: { ...personaValuesOf(persona), others },
    mode: 'all',
  });
  const [edited] = useState(() => new EditedFields<PersonaValues>(personaValuesOf(persona)));
  const { picture, pickPicture, uploadPicture } = useFormPicture(form.control, 'profileImageUrl');

  async function save(values: PersonaValues, earlier: readonly Partial<PersonaValues>[]) {
    const uploaded = await uploadPicture();
    if (uploaded === null) return false;
    const data = { ...values, profileImageUrl: uploaded || NO_PROFILE_IMAGE_URL };
    return persona
      ? update({ profileId: persona.id, changes: edited.send(data) })
      : create({ persona: data, earlier });
  }

  return (
    <FormScreen
      unseenTitle={translations['multiprofile.title']}
      form={form}
      keepAs={personaFormName(persona?.id)}
      unkept={['profileImageUrl']}
      onSave={save}
    >
      <PictureButton uri={picture} onPress={pickPicture} />
      <CreateMultiProfileForm form={form} />
      {persona && <DeletePersonaButton personaId={persona.id} />}
    </FormScreen>
  );
}
