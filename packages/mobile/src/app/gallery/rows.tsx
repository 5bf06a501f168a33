import {useState} from 'react';
import {View} from 'react-native';
import {ConfirmSlider} from '../../components/ConfirmSlider';
import {Icon} from '../../components/Icon';
import {IconCard} from '../../components/IconCard';
import {KelvoText} from '../../components/KelvoText';
import {KelvoTextInput} from '../../components/KelvoTextInput';
import {PressableRow} from '../../components/PressableRow';
import {SettingsRow} from '../../components/SettingsRow';
import {SkeletonLoad} from '../../components/SkeletonLoad';
import {SuggestedAddresses} from '../../components/SuggestedAddresses';
import {Colours} from '../../theme/colours';

const nothing = () => {};
const person = <Icon name="account-outline" color={Colours.TEAL_800} />;

const Consent = () => (
  <KelvoText variation="body2">
    I would like to receive news and offers by e-mail. I can change this at any time in my settings.
  </KelvoText>
);

function Slider(props: {startsOn?: boolean; disabled?: boolean; error?: string}) {
  const [isOn, setIsOn] = useState(props.startsOn ?? false);
  return (
    <ConfirmSlider Title={Consent} label="Receive news and offers" value={isOn} onValueChange={setIsOn} {...props} />
  );
}

const addresses = [
  {udprn: 1, suggestion: '1 Rosebery Avenue, LONDON, EC1R 4RN'},
  {udprn: 2, suggestion: 'Flat 12b, Llanfair House, 221 Saint Bartholomew Gardens, NEWCASTLE UPON TYNE, NE1 4RN'},
];

export const rows = {
  SuggestedAddresses: {
    'some found': () => (
      <SuggestedAddresses addresses={addresses} onPress={nothing}>
        <KelvoTextInput placeholder="Address" value="4RN" iconName="magnify" iconPosition="left" />
      </SuggestedAddresses>
    ),
  },
  PressableRow: {
    'leads somewhere': () => (
      <PressableRow title="Personal details" subtitle="Name, address" Icon={person} onPress={nothing} />
    ),
    'with a badge': () => (
      <PressableRow
        title="Pharmacy nomination"
        badgeTitle="Nominated"
        badgeTextVariation="label"
        Icon={person}
        onPress={nothing}
      />
    ),
    'to a web page, without a rule': () => (
      <PressableRow title="How does it work?" externalLink showSeperator={false} onPress={nothing} />
    ),
    'leads nowhere': () => (
      <PressableRow title="Signed in with a password" subtitle="Today, 10:42" badgeTitle="New" Icon={person} />
    ),
    'long texts': () => (
      <PressableRow
        title="Wolfeschlegelsteinhausenbergerdorff-Featherstonehaugh’s medical information"
        subtitle="Allergies, conditions and everything else that your pharmacist should know about before sending"
        badgeTitle="Nominated"
        Icon={person}
        onPress={nothing}
      />
    ),
  },
  SettingsRow: {
    'leads somewhere': () => (
      <SettingsRow iconOptions={{name: 'lock-check'}} title="Change password" onPress={nothing} />
    ),
    'with a subtitle, without a rule': () => (
      <SettingsRow
        iconOptions={{name: 'mailbox-open-up-outline'}}
        title="Marketing updates"
        subtitle="Subscribed to news and offers by e-mail"
        hideBorder
      />
    ),
  },
  IconCard: {
    'in a row': () => (
      <View style={{flexDirection: 'row'}}>
        <IconCard title="Live chat" Icon={<Icon name="forum" />} onPress={nothing} />
        <IconCard space title="Support" Icon={<Icon name="help-circle" />} onPress={nothing} />
        <IconCard space title="Settings" Icon={<Icon name="cog-outline" />} onPress={nothing} />
      </View>
    ),
  },
  ConfirmSlider: {
    off: () => <Slider />,
    on: () => <Slider startsOn />,
    disabled: () => <Slider startsOn disabled />,
    'in error': () => <Slider error="Please accept" />,
  },
  SkeletonLoad: {
    'while it loads': () => (
      <View style={{height: 200, gap: 8}}>
        <SkeletonLoad delay={0} height="lg" />
        <SkeletonLoad delay={0} width="2/3" />
        <SkeletonLoad delay={0} width="1/3" />
      </View>
    ),
  },
};
