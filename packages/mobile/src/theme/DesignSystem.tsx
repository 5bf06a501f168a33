import {createContext, type PropsWithChildren, useContext} from 'react';
import {type DesignTextStyles, defaultTextStyles, useDesignTextSizes} from './designTextStyles';

export const DesignSystemContext = createContext<{textStyles: DesignTextStyles}>({textStyles: defaultTextStyles});

export const DesignSystemProvider = ({children}: PropsWithChildren) => (
  <DesignSystemContext.Provider value={useDesignTextSizes()}>{children}</DesignSystemContext.Provider>
);

export const useDesignSystem = () => useContext(DesignSystemContext);
