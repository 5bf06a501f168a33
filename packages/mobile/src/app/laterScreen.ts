import type {ComponentType} from 'react';
import type {laterScreens} from './laterScreens';
import {lazyScreen, type Screen} from './lazyScreen';

type Later = typeof laterScreens;
type Module<Name extends keyof Later> = Awaited<ReturnType<Later[Name]>>;
type Component<Name extends keyof Later> =
  Module<Name> extends Record<Name, infer Named extends Screen> ? Named : never;

/** Loads the file that a row of `laterScreens` names. */
export async function later<Name extends keyof Later>(name: Name) {
  const {laterScreens} = await import('./laterScreens');
  return laterScreens[name]() as Promise<Module<Name>>;
}

/** The screen, or the feature's whole stack, of that row. */
export const laterScreen = <Name extends keyof Later>(name: Name, Waiting?: ComponentType) =>
  lazyScreen(name, () => later(name) as Promise<Record<Name, Component<Name>>>, Waiting);
