import {QueryClientProvider} from '@tanstack/react-query';
import type {PropsWithChildren} from 'react';
import {useSession} from '../session/session';

/** Gives the screens the query cache of whoever uses the app now. */
export const ServerStateProvider = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={useSession().queries}>{children}</QueryClientProvider>
);
