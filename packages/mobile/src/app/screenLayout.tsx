import type {ComponentProps, ReactNode} from 'react';
import {ScreenBoundary} from './ScreenBoundary';

interface LayoutProps {
  children: ReactNode;
  options: {headerShown?: boolean};
}

/** Makes a navigator's `screenLayout`: what stands around each of its screens. */
export const screenLayout =
  (SomethingWentWrong: ComponentProps<typeof ScreenBoundary>['SomethingWentWrong']) =>
  ({children, options}: LayoutProps) => (
    <ScreenBoundary SomethingWentWrong={SomethingWentWrong} hasHeader={options.headerShown !== false}>
      {children}
    </ScreenBoundary>
  );
