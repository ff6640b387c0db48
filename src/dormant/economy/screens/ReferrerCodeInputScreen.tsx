/*
 * Checks a friend's code with the service and stores it on the user only if it is valid. A
 * mistyped code keeps the person here to correct it, while other refusals lead to a screen that
 * explains them.
 */
import { useState } from 'react';

import { useUpsertUserMutation, useVerifyReferrerCodeMutation } from '@/api/users/mutations';
import { economyTexts } from '@/features/economy/texts';
import { Input } from '@/ui/controls/Input';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { useToast } from '@/ui/toasts/useToast';

import { ReferrerCodePage } from '../components/ReferrerCodePage';

const texts = economyTexts.referrerCode;

/** The screen on which new people enter the code of a friend. */
export function ReferrerCodeInputScreen() {
  const params = useScreenParams('ReferrerCodeInput');
  // The param only fills the field at first. Later changes to it do not replace what the person
  // has typed.
  const [referrerCode, setReferrerCode] = useState(params?.referrerCode ?? '');
  const { mutateAsync: verify } = useVerifyReferrerCodeMutation();
  const { mutateAsync: updateUser } = useUpsertUserMutation();
  const navigation = useScreenNavigation();
  const toast = useToast();

  async function confirm() {
    const { valid, reason } = await verify({ referrerCode });
    if (valid) {
      // This has to succeed before the toast and the move to the main tab. If it rejects,
      // `confirm` rejects too and the person stays on the screen.
      await updateUser({ referrerCode });
      toast.show({ message: texts.registered });
      navigation.popTo('MainTab', { screen: 'ChatbotTab' });
    } else if (reason === 'invalidReferrerCode') {
      toast.show({ message: texts.invalid, status: 'error' });
    } else {
      navigation.navigate('UserInvitationFailed', { reason });
    }
  }

  return (
    <ReferrerCodePage title={texts.title} titleVariant="h22" onConfirm={confirm}>
      <Input
        value={referrerCode}
        onChangeText={setReferrerCode}
        aria-label={texts.title}
        autoCapitalize="none"
        autoCorrect={false}
      />
    </ReferrerCodePage>
  );
}
