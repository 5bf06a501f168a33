import {type ComponentProps, type ComponentType, useEffect, useState} from 'react';
import {FullScreenSpinner} from '../components/FullScreenSpinner';

// biome-ignore lint/suspicious/noExplicitAny: each screen has parameters of its own
export type Screen = ComponentType<any>;

/**
 * A screen, or a feature's whole stack, that is loaded when the patient first goes there. One that was loaded ahead
 * shows at once.
 *
 * React's own `lazy` would hold every screen back for 300 ms, however soon its file is there.
 */
export function lazyScreen<Name extends string, Module extends Record<Name, Screen>>(
  name: Name,
  importModule: () => Promise<Module>,
  Waiting: ComponentType = FullScreenSpinner,
) {
  let loading: Promise<Module[Name]> | undefined;
  let Loaded: Module[Name] | undefined;

  function load() {
    loading ??= untilThere(importModule).then(
      module => {
        Loaded = module[name];
        return module[name];
      },
      error => {
        // The next try asks for it again.
        loading = undefined;
        throw error;
      },
    );
    return loading;
  }

  function LazyScreen(props: ComponentProps<Module[Name]>) {
    const [{Shown, failure}, setProgress] = useState<{Shown?: Screen; failure?: {error: unknown}}>({Shown: Loaded});
    useEffect(() => {
      if (!Shown)
        load().then(
          screen => setProgress({Shown: screen}),
          error => setProgress({failure: {error}}),
        );
    }, [Shown]);
    // For the boundary around the screen.
    if (failure) throw failure.error;
    return Shown ? <Shown {...props} /> : <Waiting />;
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

/** For what opens over the app now and then: nobody waits for it. */
export const Nothing = () => null;
