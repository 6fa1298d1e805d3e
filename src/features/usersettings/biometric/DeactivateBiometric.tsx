import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SwitchButton, TextButton } from '@/components';
import { emitEvent, Events } from '@/core/events';
import { fetchStoredSettingsData } from '@/core/statestore/settings/fetchStoredSettingsData';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { Colors } from '@/theme/colors';
import { saveChoice } from './saveChoice';

interface Props {
  description?: string;
  /** For screen readers, if the visible text is outside the switch. */
  accessibilityLabel?: string;
  /** The message after it was switched off. */
  toastDesc?: string;
  /** Asks the bank not to require a one-time code. */
  disableOtp?: boolean;
}

/** The switch for confirming payments by fingerprint or face. It changes only when the bank has accepted the choice. */
export const DeactivateBiometric = ({
  description,
  accessibilityLabel = description,
  toastDesc = 'حسگر زیستی با موفقیت غیر فعال شد.',
  disableOtp = false,
}: Props) => {
  const dispatch = useAppDispatch();
  const choice = useAppSelector((state) => state.settings.biometricAuthOnTrx);

  const [save, isSaving] = useLockedRequest(async (wanted: boolean) => {
    const saved = await dispatch(saveChoice({ value: wanted ? 'true' : 'false', forceIgnoreOtp: disableOtp }));
    emitEvent(Events.biometric, { show: false });
    showToast('موفقیت آمیز', saved === 'true' ? 'حسگر زیستی با موفقیت  فعال شد.' : toastDesc, 'info');
  });
  const [readAgain, isReading] = useLockedRequest(() => dispatch(fetchStoredSettingsData()));

  if (!isSaving && !isReading) {
    if (!choice) return <TextButton label="تلاش مجدد" hasIcon={false} onPress={() => void readAgain()} />;
    return (
      <SwitchButton
        isEnabled={choice === 'true'}
        setIsEnabled={save}
        description={description}
        accessibilityLabel={accessibilityLabel}
      />
    );
  }
  return (
    <View role="progressbar" aria-label={accessibilityLabel} style={styles.busy}>
      <ActivityIndicator aria-hidden size="small" color={Colors.primary} />
    </View>
  );
};

const styles = StyleSheet.create({
  busy: { minHeight: 44, alignItems: 'flex-start', justifyContent: 'center' },
});
