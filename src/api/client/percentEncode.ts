/** Signed addresses also need `!'()*` encoded, which `encodeURIComponent` leaves as they are. */
export const percentEncode = (text: string) =>
  encodeURIComponent(text).replace(
    /[!'()*]/g,
    (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`,
  );
