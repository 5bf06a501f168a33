// A screen that has just appeared still has effects to run. A patient is never quicker than those, a test on a busy
// machine is: it goes on once React has nothing left to do.
jest.mock('@testing-library/react-native/build/flush-micro-tasks', () => {
  const {flushMicroTasks} = jest.requireActual('@testing-library/react-native/build/flush-micro-tasks');
  const {unstable_IdlePriority: idle, unstable_scheduleCallback: schedule} = require('scheduler');
  return {
    async flushMicroTasks() {
      await flushMicroTasks();
      await new Promise(resolve => schedule(idle, () => resolve()));
    },
  };
});
