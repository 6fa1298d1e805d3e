import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SwitchButton } from '@/components';
import { emitEvent, Events } from '@/core/events';
import { PreferenceApi } from '@/core/net/PreferenceApi';
import { getBiometricAuthOnTrx } from '@/core/statestore/settings/actions';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { Colors } from '@/theme/colors';

interface Props {
  description?: string;
  /** For screen readers, where the words stand outside the switch. */
  accessibilityLabel?: string;
  /** What the customer is told when it has been switched off. */
  toastDesc?: string;
  /** Asks the bank to do without a one-time code. */
  disableOtp?: boolean;
}

/** Whether payments are confirmed by finger or face. The switch turns when the bank has agreed. */
export const DeactivateBiometric = ({
  description,
  accessibilityLabel = description,
  toastDesc = 'حسگر زیستی با موفقیت غیر فعال شد.',
  disableOtp = false,
}: Props) => {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector((state) => state.settings.biometricAuthOnTrx === 'true');

  const [save, isBusy] = useLockedRequest(async (wanted: boolean) => {
    const { data } = await PreferenceApi.updatePreference('BIOMETRIC_AUTH_ON_TRX', {
      value: wanted ? 'true' : 'false',
      forceIgnoreOtp: disableOtp,
    });
    dispatch(getBiometricAuthOnTrx(data.value));
    emitEvent(Events.biometric, { show: false });
    showToast('موفقیت آمیز', data.value === 'true' ? 'حسگر زیستی با موفقیت  فعال شد.' : toastDesc, 'info');
  });

  if (!isBusy)
    return (
      <SwitchButton
        isEnabled={isOn}
        setIsEnabled={save}
        description={description}
        accessibilityLabel={accessibilityLabel}
      />
    );
  return (
    <View role="progressbar" aria-label={accessibilityLabel} style={styles.busy}>
      <ActivityIndicator aria-hidden size="small" color={Colors.primary} />
    </View>
  );
};

const styles = StyleSheet.create({
  busy: { minHeight: 44, alignItems: 'flex-start', justifyContent: 'center' },
});
