/*
 * Shows a person's nickname, or a fixed label in its own colour if the lookup answers that the
 * account is gone.
 */
import { useUserById } from '@/api/users/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { NameText, type NameTextProps } from '@/ui/text/NameText';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

type UserNameProps = {
  userId?: string;
} & NameTextProps;

export function UserName({ userId = '', color, suffixFn, ...text }: UserNameProps) {
  const { translations } = useTranslations();
  const { data: user } = useUserById({ userId });

  // Only null means gone. While the answer is undefined, `NameText` gets no name, so a loading
  // name is not shown as a withdrawn one.
  if (user === null) {
    return (
      <ThemedText variant="p14" {...text} color={Palette.base._60}>
        {translations['app.deactivated.user.title']}
      </ThemedText>
    );
  }
  return <NameText {...text} name={user?.nickname} color={color} suffixFn={suffixFn} />;
}
