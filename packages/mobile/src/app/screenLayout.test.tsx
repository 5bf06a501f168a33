import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';
import {AppState} from '../../testing/AppState';
import {Button} from '../components/Button';
import {SomethingWentWrong} from '../components/SomethingWentWrong';
import {crashReportsStandIn} from '../platform/crashReports';
import {entry, useServerState} from '../state/queries/serverState';
import {screenLayout} from './screenLayout';

function Order({fetch}: {fetch(): Promise<{items?: string[]}>}) {
  const {data} = useServerState(entry(['order'], fetch));
  return data && <Text>{(data.items as string[]).join()}</Text>;
}

test('a screen that cannot be drawn leaves the way back, and draws a record that has been mended', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const order: {items?: string[]} = {};
  const Stack = createNativeStackNavigator();
  render(
    <NavigationContainer>
      <Stack.Navigator screenLayout={screenLayout(SomethingWentWrong)}>
        <Stack.Screen name="Orders">
          {({navigation}) => <Button.Primary title="Open" onPress={() => navigation.navigate('Order')} />}
        </Stack.Screen>
        <Stack.Screen name="Order" options={{headerShown: false}}>
          {() => <Order fetch={async () => ({...order})} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    {wrapper: AppState},
  );

  fireEvent.press(screen.getByText('Open'));
  await screen.findByText('Something went wrong');
  expect(crashReportsStandIn.reported).toBeInstanceOf(TypeError);
  fireEvent.press(screen.getByLabelText('navigate back'));
  await waitFor(() => expect(screen.queryByText('Something went wrong')).toBeNull());

  fireEvent.press(screen.getByText('Open'));
  await screen.findByText('Something went wrong');
  order.items = ['Ramipril'];
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('Ramipril');
});
