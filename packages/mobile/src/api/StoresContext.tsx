import {createContext, type PropsWithChildren} from 'react';
import {device} from '../platform/device';
import {ApiClient} from './apiClient';
import {Stores} from './stores';
import {useProvided} from './useProvided';

const apiClient = new ApiClient(device.platform === 'ios' ? 'ios' : 'rna');

export type AllStores = Stores & {apiClient: ApiClient};

/** Built once, when the program loads. */
const stores: AllStores = {...new Stores(apiClient), apiClient};

export const StoresContext = createContext(stores);

export const StoresProvider = ({children}: PropsWithChildren) => (
  <StoresContext value={stores}>{children}</StoresContext>
);

export const useStores = () => useProvided(StoresContext, 'Stores');
