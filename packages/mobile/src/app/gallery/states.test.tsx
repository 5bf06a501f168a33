import {render} from '@testing-library/react-native';
import '../../../testing/pharmacy';
import {Surroundings} from './Surroundings';
import {states} from './states';

test.each(Object.keys(states))('%s can be drawn in all its states', name => {
  const complaints = jest.spyOn(console, 'error');
  for (const State of Object.values(states[name])) render(<State />, {wrapper: Surroundings}).unmount();
  expect(complaints).not.toHaveBeenCalled();
});
