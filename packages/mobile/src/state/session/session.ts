import {QueryClient} from '@tanstack/react-query';
// biome-ignore lint/style/noRestrictedImports: this is the one place that binds React's reducer to a session
import {type SetStateAction, useCallback, useReducer, useSyncExternalStore} from 'react';
import {fileDownload} from '../../platform/fileDownload';
import {hideToast} from '../../platform/toast';

/**
 * Phones are shared: nothing of one person may reach the next. A session ends when a signed-in patient signs out, or
 * when somebody else signs in than before, and all that is personal goes with it:
 * - queries and mutations live in the session's own cache, which nobody sees again;
 * - a context keeps its state with `useSessionReducer` or `useSessionState` and starts afresh;
 * - an answer that was asked for under the session changes nothing (`installRequestStages` sees to that).
 *
 * So a new query, context or request needs no thought of its own. Only what waits for something other than the server
 * and then changes more than its own screen asks `session.isOver` first. A sign-in, which may itself end a session, asks
 * whether the tokens still have the same `auth.holder`.
 */
export class Session {
  isOver = false;
  /** Who it belongs to, once somebody has signed in, be it only to register. */
  userId?: string;
  /** They are a patient, whose screens go with the session. */
  isSignedIn = false;
  // Without a network a request fails at once, also in a browser, where it would otherwise wait for one. Nor does a
  // browser load everything again whenever the patient returns to its window.
  readonly queries = new QueryClient({
    defaultOptions: {
      queries: {networkMode: 'always', refetchOnWindowFocus: false},
      mutations: {networkMode: 'always'},
    },
  });

  end(): void {
    this.isOver = true;
    this.forgetAnswers();
    fileDownload.stopOpening();
    // What was said to one patient doesn't greet the next.
    hideToast();
  }

  forgetAnswers(): void {
    // What is still on screen forgets too, without fetching again.
    for (const query of this.queries.getQueryCache().getAll()) query.reset();
    this.queries.clear();
  }
}

let session = new Session();
const watchers = new Set<() => void>();

export const currentSession = (): Session => session;

export function endSession(): void {
  const ended = session;
  session = new Session();
  ended.end();
  for (const watcher of watchers) watcher();
}

function watch(watcher: () => void) {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

/**
 * For what the patient is asked by their phone, or does without the session's token: like any answer, its own never
 * arrives once their session has ended.
 */
export async function unlessOver<Answer>(answer: Promise<Answer>): Promise<Answer> {
  const asked = session;
  try {
    return await answer;
  } finally {
    if (asked.isOver) await new Promise(() => {});
  }
}

export const useSession = (): Session => useSyncExternalStore(watch, currentSession, currentSession);

/**
 * React's `useReducer` for what belongs to the patient: when their session ends, the state is `empty` again. A first
 * state other than that (what was loaded for this patient) goes third.
 */
export function useSessionReducer<State, Action>(
  reducer: (state: State, action: Action) => State,
  empty: State,
  first: State = empty,
): [State, (action: Action) => void] {
  const current = useSession();
  const [held, change] = useReducer(
    (held: {session: Session; state: State}, {session, action}: {session: Session; action: Action}) => {
      const before = held.session === session ? held.state : empty;
      const state = reducer(before, action);
      return held.session === session && state === before ? held : {session, state};
    },
    {session: current, state: first},
  );
  // The session of now, not of the first call: a sign-in goes on in the one that begins with it.
  const dispatch = useCallback((action: Action) => change({session: currentSession(), action}), []);
  return [held.session === current ? held.state : empty, dispatch];
}

const isChange = <State>(next: SetStateAction<State>): next is (state: State) => State => typeof next === 'function';

/** React's `useState` for what belongs to the patient. */
export const useSessionState = <State>(empty: State, first: State = empty) =>
  useSessionReducer((state: State, next: SetStateAction<State>) => (isChange(next) ? next(state) : next), empty, first);
