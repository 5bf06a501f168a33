import {type ComponentProps, type ComponentType, lazy, type ReactNode, Suspense, useEffect, useState} from 'react';
import {FullScreenSpinner} from '../components/FullScreenSpinner';

// biome-ignore lint/suspicious/noExplicitAny: each screen has parameters of its own
export type Screen = ComponentType<any>;

/**
 * A screen, or a feature's whole stack, that is loaded when the patient first goes there. One that was loaded ahead
 * shows at once.
 */
export function lazyScreen<Name extends string, Module extends Record<Name, Screen>>(
  name: Name,
  importModule: () => Promise<Module>,
) {
  let loading: Promise<Module[Name]> | undefined;
  let Screen: Module[Name] | undefined;

  function load() {
    loading ??= untilThere(importModule).then(module => {
      Screen = module[name];
      return module[name];
    });
    return loading;
  }

  const LoadingScreen = lazy(async () => ({default: await load()}));

  // biome-ignore lint/correctness/noComponentHookFactories: each is made once, as the program loads
  function LazyScreen(props: ComponentProps<Module[Name]>) {
    // Chosen once: a screen that became another component would start afresh.
    const [Shown] = useState<Screen>(() => Screen ?? LoadingScreen);
    return <Shown {...props} />;
  }
  return Object.assign(LazyScreen, {load});
}

const PAUSE = 2000;

/** A browser that is offline for a moment fails to fetch a file: it is asked for again, while progress shows. */
async function untilThere<Module>(importModule: () => Promise<Module>): Promise<Module> {
  try {
    return await importModule();
  } catch (error) {
    if (!(error instanceof Error) || error.name !== 'AsyncRequireError') throw error;
    await new Promise(resolve => setTimeout(resolve, PAUSE));
    return untilThere(importModule);
  }
}

/** Most screens are there before anybody could see a spinner. */
function Loading() {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return isSlow && <FullScreenSpinner />;
}

/** For a navigator's `screenLayout`: what stands in a screen's place while it loads. */
export const loadingLayout = ({children}: {children: ReactNode}) => (
  <Suspense fallback={<Loading />}>{children}</Suspense>
);
