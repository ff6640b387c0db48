import { builtClient, findChromium } from './project.mjs';

/**
 * Gives scenarios that somebody starts by hand what `npm test` gives them: the client as it is
 * written now, and a browser.
 */
export default async function prepareScenarios() {
  process.env.E2E_APP ??= await builtClient();
  process.env.CHROMIUM_PATH ??= await findChromium();
}
