import type { Gender } from '@/api/client/contract';
import type { User, UserUpdate } from '@/api/users/contract';
import { isFollowRelationVisible } from '@/api/users/useUserFollowRelationVisible';

/** The form has fields for this many links. If people have more, the others are kept. */
export const LINK_FIELDS = [0, 1, 2] as const;

export type ProfileValues = {
  nickname: string;
  introduction: string;
  socialNetworks: { url: string }[];
  gender: Gender;
  isFollowRelationVisible: boolean;
  /** The address of the stored picture, or of the file on this phone that the person has picked. */
  picture: string | undefined;
};

/** If several fields are wrong, the person reads about the first one in this order. */
export const profileValuesOf = (user: User): ProfileValues => ({
  nickname: user.nickname ?? '',
  introduction: user.introduction ?? '',
  socialNetworks: [
    ...LINK_FIELDS.map((position) => user.socialNetworks?.[position] ?? { url: '' }),
    ...(user.socialNetworks?.slice(LINK_FIELDS.length) ?? []),
  ],
  gender: user.gender ?? 'OTHER',
  isFollowRelationVisible: isFollowRelationVisible(user),
  picture: user.profileUrl,
});

export const isAcceptableLink = (url: string) => url === '' || url.startsWith('https://');

export const profileUpdateOf = (values: ProfileValues): UserUpdate => ({
  nickname: values.nickname,
  profileUrl: values.picture,
  introduction: values.introduction,
  socialNetworks: values.socialNetworks.filter(({ url }) => url !== ''),
  // A request contains all of these settings, so none may be missing.
  privacySettings: {
    isFollowRelationVisible: values.isFollowRelationVisible,
  } satisfies Required<User>['privacySettings'],
  gender: values.gender,
});
