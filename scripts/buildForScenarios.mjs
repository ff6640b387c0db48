/** What Playwright runs before scenarios that somebody starts by hand. */
export { builtClient as default } from './project.mjs';
