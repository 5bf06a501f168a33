import type {Server} from 'node:http';
import {listener, Pharmacy} from '@kelvo/local-pharmacy';

/** The pharmacy that the app under test talks to, over real requests. Each test starts from its seed. */
export const pharmacy = new Pharmacy();

const {pharmacyServer} = globalThis as unknown as {pharmacyServer: Server};
pharmacyServer.on('request', listener(pharmacy));

afterEach(() => {
  const {unknown} = pharmacy;
  pharmacy.reset();
  expect(unknown).toEqual([]);
});
