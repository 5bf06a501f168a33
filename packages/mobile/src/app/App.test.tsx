import {render, screen} from '@testing-library/react-native';
import {pharmacy} from '../../testing/pharmacy';
import {App} from './App';

test('the app says whether the pharmacy is there', async () => {
  const {unmount} = render(<App />);
  await screen.findByText('The pharmacy is open');
  unmount();

  pharmacy.next('GET /', {offline: true});
  render(<App />);
  await screen.findByText("The pharmacy can't be reached");
});
