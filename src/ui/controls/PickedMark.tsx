import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useAppearance } from '@/ui/theme/useAppearance';

/** In a row that is a checkbox as a whole: whether it is picked. */
export function PickedMark({ isPicked = false }: { isPicked?: boolean }) {
  const { tokens } = useAppearance();
  return (
    <SvgIcon
      name={isPicked ? 'check-circle-filled' : 'check-circle-empty'}
      size={22}
      color={tokens[isPicked ? 'base-primary-strong' : 'base-grayscale-medium']}
    />
  );
}
