import {useRoute} from '@react-navigation/native';
import {Button} from '../../components/Button';
import {Page} from '../../components/Page';
import {type Place, useAppNavigation} from '../../state/navigation/navigation';
import {useUsers} from '../../state/user/UserContext';

const inWords = (route: string) => route.replace(/(?<=[a-z])([A-Z])/g, letter => ` ${letter.toLowerCase()}`);

/** Stands for a screen that is still to come, with the parameters that it will take: `ComingScreen<{id: string}>`. */
export function ComingScreen<Params>(_: {route: {params: Params}}) {
  const {name} = useRoute();
  const {authorized} = useUsers().userState;
  const {canGoBack, goBack, navigate} = useAppNavigation();
  const home: Place = authorized ? ['Main', {screen: 'OrdersMain'}] : ['Login'];
  const isHome = name === 'Login' || name === 'OrdersMain';
  return (
    <Page
      testID="coming-screen"
      title={inWords(name)}
      footer={
        !isHome && (
          <Button.Secondary
            testID="back-button"
            title="Go back"
            handlePress={() => (canGoBack() ? goBack() : navigate(...home))}
          />
        )
      }
    />
  );
}
