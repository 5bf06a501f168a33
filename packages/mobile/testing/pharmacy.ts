import type {Server} from 'node:http';
import {listener, Pharmacy} from '@kelvo/local-pharmacy';
import {timeoutManager} from '@tanstack/react-query';
import {configure} from '@testing-library/react-native';
import {storageStandIn} from '../src/platform/storage';

/**
 * The pharmacy that the app under test talks to, over real requests. Each test starts from its seed, on a phone that
 * remembers nobody.
 */
export const pharmacy = new Pharmacy();

const {pharmacyServer} = globalThis as unknown as {pharmacyServer: Server};
pharmacyServer.on('request', listener(pharmacy));

// The usual second is a matter of luck: a screen is compiled when a test first opens it, on a machine that may be busy.
configure({asyncUtilTimeout: 40_000});

// The query cache forgets after minutes, for which no test run waits.
timeoutManager.setTimeoutProvider({
  setTimeout: (task, delay) => setTimeout(task, delay).unref(),
  clearTimeout: timer => clearTimeout(timer),
  setInterval: (task, delay) => setInterval(task, delay).unref(),
  clearInterval: timer => clearInterval(timer),
});

afterEach(() => {
  const {unknown} = pharmacy;
  pharmacy.reset();
  storageStandIn.clear();
  expect(unknown).toEqual([]);
});
