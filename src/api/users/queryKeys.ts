export const userQueryKeys = {
  userAppearanceMode: () => ['userAppearanceMode'],
  userSystemAppearanceMode: () => ['userSystemAppearanceMode'],
  verifiedUsers: () => ['verifiedUsers'],
  userHasAppearanceMode: () => ['userHasAppearanceMode'],
};
