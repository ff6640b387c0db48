import { RemoteImage } from '@/ui/display/RemoteImage';
import { BADGE_INFO } from './userBadges';

type UserBadgeImageProps = {
  badge: string;
  size?: number;
};

export function UserBadgeImage({ badge, size = 25 }: UserBadgeImageProps) {
  const info = BADGE_INFO[badge];
  if (!info) return null;
  return <RemoteImage uri={info.image.uri} fit="contain" style={{ width: size, height: size }} />;
}
