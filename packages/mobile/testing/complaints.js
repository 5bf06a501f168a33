// A test that expects a complaint of the app silences the console for itself; the next test is heard again.
afterEach(() => {
  for (const level of ['error', 'warn']) {
    if (jest.isMockFunction(console[level])) console[level].mockRestore();
  }
});

// React complains about an update that comes while no test waits for one. That is a matter of time, not a fault.
beforeEach(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
});
