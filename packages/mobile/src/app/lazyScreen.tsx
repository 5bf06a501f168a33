import {type ComponentType, lazy, type ReactNode, Suspense} from 'react';
import {FullScreenSpinner} from '../components/FullScreenSpinner';

// biome-ignore lint/suspicious/noExplicitAny: each screen has parameters of its own
type Screen = ComponentType<any>;

/** A screen, or a feature's whole stack, that is loaded when the patient first goes there. */
export const lazyScreen = <Name extends string, Module extends Record<Name, Screen>>(
  name: Name,
  load: () => Promise<Module>,
) => lazy<Module[Name]>(async () => ({default: (await load())[name]}));

/** For a navigator's `screenLayout`: shows the spinner while a screen loads. */
export const loadingLayout = ({children}: {children: ReactNode}) => (
  <Suspense fallback={<FullScreenSpinner />}>{children}</Suspense>
);
