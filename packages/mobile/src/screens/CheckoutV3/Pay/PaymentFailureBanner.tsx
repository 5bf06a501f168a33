import {useContext} from 'react';
import {View} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {KelvoText} from '../../../components/KelvoText';
import {Colours} from '../../../theme/colours';
import {ScrollToContext} from '../ScrollToContext';

/** Why the bank has refused. The step shows anew after the bank's page, from its top: the patient is led to the words. */
export function PaymentFailureBanner({message}: {message: string}) {
  const scrollTo = useContext(ScrollToContext);
  return (
    <View onLayout={({nativeEvent}) => scrollTo(nativeEvent.layout.y)}>
      <KelvoBanner variation="error" testID="payment-failure">
        <KelvoText role="alert" variation="T3" color={Colours.ERROR_900}>
          {message}
        </KelvoText>
      </KelvoBanner>
    </View>
  );
}
