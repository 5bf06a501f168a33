import '../../i18n/i18n';
import '../../i18n/signedInTexts';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {KelvoText} from '../../components/KelvoText';
import {KelvoToast} from '../../components/KelvoToast';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {Surroundings} from './Surroundings';
import {states} from './states';

/** Text follows the window's width, so a wide window shows the gallery in phones. */
const PHONES = [390, 320];
const WIDEST_PHONE = 500;

const styles = StyleSheet.create({
  phones: {flex: 1, flexDirection: 'row', justifyContent: 'center', gap: Sizing.XL, padding: Sizing.MD},
  page: {flex: 1, backgroundColor: Colours.WHITE},
  body: {padding: Sizing.MD, gap: Sizing.XL},
  component: {gap: Sizing.MD},
  state: {gap: Sizing.SM},
});

export function Gallery() {
  const {width} = useWindowDimensions();
  if (width > WIDEST_PHONE) {
    return (
      <View style={styles.phones}>
        {PHONES.map(phone => (
          <iframe key={phone} title={`${phone} wide`} src={location.href} width={phone} style={{border: 0}} />
        ))}
      </View>
    );
  }
  // `/gallery#Button` shows one component alone.
  const only = location.hash.slice(1);
  const shown = Object.entries(states).filter(([name]) => !only || name === only);
  return (
    <>
      <Surroundings>
        <ScrollView role="main" style={styles.page} contentContainerStyle={styles.body}>
          {shown.map(([name, components]) => (
            <View key={name} testID={`gallery-${name}`} style={styles.component}>
              <KelvoText role="heading" variation="T1">
                {name}
              </KelvoText>
              {Object.entries(components).map(([words, State]) => (
                <View key={words} style={styles.state}>
                  <KelvoText variation="ostrel-label" color={Colours.NAVY_400}>
                    {words}
                  </KelvoText>
                  <State />
                </View>
              ))}
            </View>
          ))}
        </ScrollView>
      </Surroundings>
      <KelvoToast />
    </>
  );
}
