/** In a wider window the app stands in a column of this width. */
export const PHONE_WIDTH = 430;
