export const personaQueryKeys = {
  myMultiProfiles: () => ['myMultiProfiles'],
  myMultiProfile: (id: string) => ['myMultiProfile', id],
};
