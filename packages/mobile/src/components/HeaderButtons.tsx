import type {ReactNode} from 'react';
import {Pressable, type PressableProps} from 'react-native';
import {t} from '../i18n/i18n';
import {useAppNavigation} from '../state/navigation/navigation';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Icon} from './Icon';
import {KelvoText} from './KelvoText';

export const HeaderButton = (props: PressableProps & {children: ReactNode}) => (
  <Pressable role="button" hitSlop={15} {...props} />
);

/** Draws nothing where there is no way back. */
export const RegisterHeaderLeft = ({handlePress}: {handlePress?: () => void}) =>
  handlePress && (
    <HeaderButton aria-label="go back" onPress={handlePress} style={{marginLeft: Sizing.SM}}>
      <Icon name="arrow-left" size={28} color={Colours.BLACK_3} />
    </HeaderButton>
  );

/** For a navigator's `headerTitle`: the screen's `title` in the app's own face. */
export const HeaderTitle = ({children}: {children?: string}) => (
  <KelvoText role="heading" variation="title1" numberOfLines={1}>
    {children}
  </KelvoText>
);

export const RegisterHeaderTitle = () => <HeaderTitle>{t('register:navigation.headerTitle')}</HeaderTitle>;

export const RequestsHeaderLeft = ({handlePress}: {handlePress: () => void}) => (
  <HeaderButton aria-label="go back" onPress={handlePress} style={{marginLeft: Sizing.SM}}>
    <Icon name="arrow-left" size={22} />
  </HeaderButton>
);

/** Leaves the whole request flow for the medication tab. */
export function RequestsHeaderRight() {
  const {navigate} = useAppNavigation();
  return (
    <HeaderButton
      aria-label="navigate back"
      onPress={() => navigate('Main', {screen: 'MedicationMain'})}
      style={{marginRight: Sizing.MD}}
    >
      <Icon name="close" size={22} />
    </HeaderButton>
  );
}

/** `headerSpace` keeps the title at a distance. */
export const ProfileHeaderLeft = ({handlePress, headerSpace}: {handlePress: () => void; headerSpace?: boolean}) => (
  <HeaderButton
    aria-label="navigate back"
    onPress={handlePress}
    style={{marginLeft: Sizing.MD, marginRight: headerSpace ? Sizing.SM : 0}}
  >
    <Icon set="awesome" name="arrow-left" size={20} testID="profile-header-go-back" />
  </HeaderButton>
);

export const ProfileHeaderRight = ({
  setUpdateDetailsModalOpen,
}: {
  setUpdateDetailsModalOpen: (isOpen: boolean) => void;
}) => (
  <HeaderButton
    aria-label="need help button"
    testID="help-icon"
    onPress={() => setUpdateDetailsModalOpen(true)}
    style={{marginRight: Sizing.MD}}
  >
    <Icon set="awesome" name="question-circle" size={20} color={Colours.TEAL_800} />
  </HeaderButton>
);
