/**
 * Browsers have no protected storage. The browser client is for development and tests, where a
 * session gives access only to the service on this machine.
 */
export const credentialStore = {
  getItem: async (key: string) => window.localStorage.getItem(`credential/${key}`),
  setItem: async (key: string, text: string) =>
    window.localStorage.setItem(`credential/${key}`, text),
  removeItem: async (key: string) => window.localStorage.removeItem(`credential/${key}`),
};
