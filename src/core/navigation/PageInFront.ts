import { createContext } from 'react';

/** Whether the page round a component is the one in front, from the start of its transition. True outside the pages. */
export const PageInFront = createContext(true);
