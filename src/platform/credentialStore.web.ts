const addressOf = (key: string) => `credential/${key}`;

/**
 * Browsers have no protected storage. The browser client is for development and tests, where a
 * session gives access only to the service on this machine.
 */
export const credentialStore = {
  getItem: async (key: string) => window.localStorage.getItem(addressOf(key)),
  setItem: async (key: string, text: string) => window.localStorage.setItem(addressOf(key), text),
  removeItem: async (key: string) => window.localStorage.removeItem(addressOf(key)),
};

// Tabs share the session. One that shows another person's records starts anew.
window.addEventListener('storage', ({ key }) => {
  if (key === addressOf('cnTesselUid')) window.location.reload();
});
