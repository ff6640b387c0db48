/** Titles are saved behind the number of their scene, which people don't edit. */
const numberOf = (sceneNumber: number) => `#${sceneNumber}. `;

export const withSceneNumber = (title: string, sceneNumber: number) =>
  numberOf(sceneNumber) + title;

export const withoutSceneNumber = (title: string, sceneNumber: number) =>
  title.replace(numberOf(sceneNumber), '');
