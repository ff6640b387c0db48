/**
 * A browser has no protected store. The browser client serves development and tests, where the
 * session opens nothing but the service on this machine.
 */
export const credentialStore = {
  getItem: async (key: string) => window.localStorage.getItem(`credential/${key}`),
  setItem: async (key: string, text: string) =>
    window.localStorage.setItem(`credential/${key}`, text),
  removeItem: async (key: string) => window.localStorage.removeItem(`credential/${key}`),
};
