// A browser draws these itself, without the 13 kB and the work for each icon of the native library.
export const Svg = 'svg';
export const Path = 'path';
