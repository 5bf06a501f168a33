import {createContext} from 'react';

/** Brings what stands that far down in a step's body into view. */
export const ScrollToContext = createContext<(y: number) => void>(() => {});
