import type {ReactNode} from 'react';
import {Platform, StyleSheet, Text, View} from 'react-native';
import {useReadAloud} from './useReadAloud';

interface FieldErrorProps {
  /** What `wrongField` was given. */
  id: string;
  /** The field's name. */
  label?: string;
  error?: string;
  /** The error as it is drawn. */
  children: ReactNode;
}

const styles = StyleSheet.create({
  unseen: {position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0},
});

/** Why a field is wrong. It is read aloud with the field's name: several may be wrong for the same reason. */
export function FieldError({id, label, error, children}: FieldErrorProps) {
  useReadAloud('alert', error && [label, error].filter(Boolean).join(': '));
  if (Platform.OS !== 'web') return children;
  return (
    <View role="alert">
      {label && <Text style={styles.unseen}>{label}: </Text>}
      <View id={id}>{children}</View>
    </View>
  );
}

/** Props of a field that is wrong: it says so, and why, whenever the patient comes to it. */
export function wrongField(id: string, error?: string | false): {accessibilityHint?: string} {
  if (!error) return {};
  const inBrowser = {'aria-invalid': true, 'aria-describedby': id};
  return Platform.OS === 'web' ? (inBrowser as object) : {accessibilityHint: error};
}
