/** A page may not close its own window; it leaves an empty one behind. */
export const exitApp = () => window.location.replace('about:blank');
