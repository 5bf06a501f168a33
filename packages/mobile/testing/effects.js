// A screen that has just appeared still has effects to run. A patient is never quicker than those, a test on a busy
// machine is: it waits for them before it goes on.
jest.mock('@testing-library/react-native/build/flush-micro-tasks', () => {
  const {flushMicroTasks} = jest.requireActual('@testing-library/react-native/build/flush-micro-tasks');
  return {
    async flushMicroTasks() {
      for (let turn = 0; turn < 5; turn++) await flushMicroTasks();
    },
  };
});
