/** In browsers the start picture is part of the page. */
export const hideBootSplash = () => document.getElementById('splash')?.remove();
