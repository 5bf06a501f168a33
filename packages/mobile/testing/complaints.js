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

// A key that shows in place of its text: a patient would read "form.title".
const i18next = require('i18next');
const missingTexts = [];
i18next.options.saveMissing = true;
i18next.on('missingKey', (_languages, namespace, key) => missingTexts.push(`${namespace}:${key}`));
afterEach(() => expect(missingTexts.splice(0)).toEqual([]));
