import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Sheet} from '../../../components/Sheet';
import {SheetHeader} from '../../../components/SheetHeader';
import {Sizing} from '../../../theme/sizing';

interface ViewExemptionEvidenceModalProps {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  children: ReactNode;
  testID?: string;
}

const styles = StyleSheet.create({
  body: {paddingTop: Sizing.MD, paddingHorizontal: Sizing.MD},
});

export const ViewExemptionEvidenceModal = ({
  isOpen,
  onClose,
  title,
  children,
  testID,
}: ViewExemptionEvidenceModalProps) => (
  <Sheet isVisible={isOpen} onClose={onClose} testID={testID}>
    <SheetHeader title={title} onClose={onClose} />
    <View style={styles.body}>{children}</View>
  </Sheet>
);
