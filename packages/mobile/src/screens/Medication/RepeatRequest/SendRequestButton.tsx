import {StyleSheet} from 'react-native';
import {Button} from '../../../components/Button';
import {useSendRequest} from './useSendRequest';

const styles = StyleSheet.create({disabled: {opacity: 0.5}});

export function SendRequestButton({title}: {title: string}) {
  const {isSending, hasItems, send} = useSendRequest();
  return (
    <Button.Primary
      title={title}
      onPress={send}
      inProgress={isSending}
      disabled={isSending || !hasItems}
      disabledStyle={!isSending && styles.disabled}
      testID="send-request-button"
    />
  );
}
