import {useNavigation} from '@react-navigation/native';
import {useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {RegisterHeaderLeft} from '../../../components/HeaderButtons';
import {Icon, type IconName} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {StepPage} from '../StepPage';
import {ConfirmExemptionModal} from './ConfirmExemptionModal';
import {ExemptionsInfoModal} from './ExemptionsInfoModal';
import {ExemptionsList} from './ExemptionsList';
import {useNhsExemptions} from './useNhsExemptions';

const styles = StyleSheet.create({
  cards: {flexDirection: 'row', gap: Sizing.MD},
  card: {
    flex: 1,
    alignItems: 'center',
    gap: Sizing.MD,
    paddingVertical: Sizing.LG,
    paddingHorizontal: Sizing.MD,
    borderWidth: 1,
    borderColor: Colours.NAVY_100,
    borderRadius: Sizing.SM,
    backgroundColor: Colours.WHITE,
  },
  pressed: {backgroundColor: Colours.TEAL_25},
});

interface ExemptionCardProps {
  icon: IconName;
  title: string;
  onPress(): void;
  testID: string;
}

const ExemptionCard = ({icon, title, ...pressable}: ExemptionCardProps) => (
  <Pressable role="button" style={({pressed}) => [styles.card, pressed && styles.pressed]} {...pressable}>
    <Icon name={icon} size={36} color={Colours.TEAL_800} />
    <KelvoText center variation="title1">
      {title}
    </KelvoText>
  </Pressable>
);

/** From the list the header's arrow leads back to the first question, and from there to the screen before. */
function useHeaderArrow(isListShown: boolean, closeList: () => void) {
  const navigation = useNavigation();
  const isChanged = useRef(false);
  const close = useEffectEvent(closeList);
  useLayoutEffect(() => {
    if (!isListShown && !isChanged.current) return;
    isChanged.current = true;
    const leave = navigation.canGoBack() ? navigation.goBack : undefined;
    const handlePress = isListShown ? () => close() : leave;
    navigation.setOptions({headerLeft: () => <RegisterHeaderLeft handlePress={handlePress} />});
  }, [navigation, isListShown]);
}

/** The step that asks whether the patient pays for their prescriptions. */
export function NHSExemptions() {
  const {hasExemption, exemptions, selectedExemption, isConfirming, isSaving, ...handle} = useNhsExemptions();
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  useHeaderArrow(hasExemption, handle.closeList);

  if (hasExemption) {
    return (
      <StepPage
        title={t('register:nhsExemption.exemption.title')}
        subtitle={t('register:nhsExemption.exemption.subtitle')}
        isSaving={isSaving}
        testID="nhs-exemptions"
      >
        <ExemptionsList data={exemptions} onSelect={handle.handleSelectExemption} />
        {selectedExemption && (
          <ConfirmExemptionModal
            isOpen={isConfirming}
            exemption={selectedExemption}
            handleClose={handle.closeConfirmation}
            onSubmit={handle.saveSelected}
          />
        )}
      </StepPage>
    );
  }
  return (
    <StepPage
      title={t('register:nhsExemption.title')}
      subtitle={t('register:nhsExemption.subtitle')}
      footer={
        <Button.Secondary
          title={t('register:nhsExemption.whatIsExemptionTitle')}
          handlePress={() => setIsInfoOpen(true)}
          testID="what-is-exemption"
        />
      }
      isSaving={isSaving}
      testID="nhs-exemptions"
    >
      <View style={styles.cards}>
        <ExemptionCard
          icon="cash"
          title={t('register:nhsExemption.paymentActionTitle')}
          onPress={handle.savePaying}
          testID="pay-for-prescriptions"
        />
        <ExemptionCard
          icon="card-account-details-outline"
          title={t('register:nhsExemption.exemptionActionTitle')}
          onPress={handle.openList}
          testID="have-exemption"
        />
      </View>
      <ExemptionsInfoModal isOpen={isInfoOpen} onClose={() => setIsInfoOpen(false)} />
    </StepPage>
  );
}
