/** The picture of the start stands in the page itself. */
export const hideBootSplash = () => document.getElementById('splash')?.remove();
