import {StyleSheet, View} from 'react-native';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  header: {gap: Sizing.MD},
  rule: {borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
  address: {gap: Sizing.XS},
});

export const EmailAddressHeader = ({email}: {email: string}) => (
  <View style={styles.header}>
    <KelvoText role="heading" variation="header1">
      {t('profile:currentEmailAddress.title')}
    </KelvoText>
    <View style={styles.rule} />
    <View style={styles.address}>
      <KelvoText variation="title2">{t('profile:currentEmailAddress.emailLabel')}</KelvoText>
      <KelvoText variation="body1" testID="current-email">
        {email}
      </KelvoText>
    </View>
  </View>
);
