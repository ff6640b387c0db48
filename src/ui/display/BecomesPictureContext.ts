import { createContext } from 'react';

/** True inside of what is made into a picture and shared. */
export const BecomesPictureContext = createContext(false);
