import type {ReactNode} from 'react';
import {KelvoText} from './KelvoText';

/** Stands out inside a text, in that text's size and colour. */
export const Bold = ({children}: {children: ReactNode}) => (
  <KelvoText color={null} style={{fontWeight: 'bold'}}>
    {children}
  </KelvoText>
);
