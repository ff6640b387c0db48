/** A page may not close its own window, so it leaves an empty page behind. */
export const exitApp = () => window.location.replace('about:blank');
