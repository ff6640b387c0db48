/** The service stores the number of a scene in front of its title. People don't edit the number. */
const numberOf = (sceneNumber: number) => `#${sceneNumber}. `;

export const withSceneNumber = (title: string, sceneNumber: number) =>
  numberOf(sceneNumber) + title;

export const withoutSceneNumber = (title: string, sceneNumber: number) =>
  title.replace(numberOf(sceneNumber), '');
