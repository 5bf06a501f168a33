import {useRoute} from '@react-navigation/native';
import {Button} from '../../components/Button';
import {Page} from '../../components/Page';
import {useAppNavigation} from '../../state/navigation/navigation';

const inWords = (route: string) => route.replace(/(?<=[a-z])([A-Z])/g, letter => ` ${letter.toLowerCase()}`);

/** Stands for a screen that is still to come, with the parameters that it will take: `ComingScreen<{id: string}>`. */
export function ComingScreen<Params>(_: {route: {params: Params}}) {
  const {name} = useRoute();
  const {canGoBack, goBack} = useAppNavigation();
  return (
    <Page
      testID="coming-screen"
      title={inWords(name)}
      footer={canGoBack() && <Button.Secondary testID="back-button" title="Go back" handlePress={goBack} />}
    />
  );
}
