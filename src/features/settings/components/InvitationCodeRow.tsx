import { useUserInvitationCodeEnabled } from '@/features/economy';
import { fixedTexts } from '@/i18n/fixedTexts';
import { Row, type RowProps } from '@/ui/controls/Row';

/** Leads newcomers to the field for a friend's code, for as long as one brings jam. */
export function InvitationCodeRow({ end }: Pick<RowProps, 'end'>) {
  const { invitationRewardAvailable, navigateToUserInvitationCodeInput } =
    useUserInvitationCodeEnabled();
  if (!invitationRewardAvailable) return null;
  return (
    <Row
      size="S"
      title={fixedTexts.economy.invitation.placeholder}
      end={end}
      onPress={navigateToUserInvitationCodeInput}
    />
  );
}
