import { createContext } from 'react';

/** Whether a field stands among others that have room between them: in a form or sheet, not above a list. */
export const InForm = createContext(false);
