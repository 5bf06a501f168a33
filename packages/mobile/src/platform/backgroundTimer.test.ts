import {AppState} from 'react-native';
import {backgroundTimer} from './backgroundTimer';

const minute = 60_000;

test('a task runs after each interval, and once on return from the background when it fell due there', () => {
  jest.useFakeTimers({now: 0});
  const changed = jest.spyOn(AppState, 'addEventListener');
  const task = jest.fn();
  backgroundTimer.start(task, 45 * minute);
  jest.advanceTimersByTime(90 * minute);
  expect(task).toHaveBeenCalledTimes(2);

  // The phone sleeps: its clock goes on, its timers don't.
  jest.setSystemTime(300 * minute);
  changed.mock.calls[0][1]('active');
  expect(task).toHaveBeenCalledTimes(3);
  jest.advanceTimersByTime(44 * minute);
  expect(task).toHaveBeenCalledTimes(3);
  jest.advanceTimersByTime(minute);
  expect(task).toHaveBeenCalledTimes(4);

  backgroundTimer.stop();
  jest.advanceTimersByTime(90 * minute);
  expect(task).toHaveBeenCalledTimes(4);
});
