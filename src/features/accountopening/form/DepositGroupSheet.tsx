/*
 * Fits DepositGroup into a sheet: each group it reports becomes a draft whose validateField asks
 * DepositGroup, through a ref, whether a typed code is still unchecked.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { SPACE_AROUND } from '@/theme/sizes';
import { DepositGroup, type GroupCode } from './DepositGroup';
import type { OnDraft } from './useCodeDraft';

interface Props {
  /** The code that the form holds. */
  data?: unknown;
  onPress: OnDraft<GroupCode>;
}

export const DepositGroupSheet = ({ data, onPress }: Props) => {
  // Read when the sheet calls validateField, not when the draft is made. Without a mounted
  // DepositGroup the answer is true.
  const validateField = useRef<() => boolean>(null);
  return (
    <DepositGroup
      initial={data as GroupCode | null | undefined}
      getValidateField={validateField}
      onPress={(value) => onPress({ value, validateField: () => validateField.current?.() ?? true })}
      style={styles.card}
    />
  );
};

const styles = StyleSheet.create({
  card: { margin: SPACE_AROUND.medium },
});
