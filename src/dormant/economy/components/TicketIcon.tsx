/*
 * Draws the ticket icon in the theme's pink text color, at the given size.
 */
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useAppearance } from '@/ui/theme/useAppearance';

export function TicketIcon({ size }: { size: number }) {
  const { tokens } = useAppearance();
  return <SvgIcon name="ticket" size={size} color={tokens['text-pink-primary']} />;
}
