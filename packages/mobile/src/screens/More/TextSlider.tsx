import {type ComponentProps, useCallback} from 'react';
import {ConfirmSlider} from '../../components/ConfirmSlider';
import {KelvoText} from '../../components/KelvoText';

type TextSliderProps = Omit<ComponentProps<typeof ConfirmSlider>, 'Title' | 'label'> & {text: string; isBold?: boolean};

/** A switch that is named by a text. */
export function TextSlider({text, isBold, testID, ...slider}: TextSliderProps) {
  const Title = useCallback(
    () => (
      <KelvoText variation="body2" style={isBold && {fontWeight: 'bold'}} testID={testID && `${testID}-title`}>
        {text}
      </KelvoText>
    ),
    [text, isBold, testID],
  );
  return <ConfirmSlider Title={Title} label={text} testID={testID} {...slider} />;
}
