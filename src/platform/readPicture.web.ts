export const readPicture = async (address: string) => (await fetch(address)).blob();
