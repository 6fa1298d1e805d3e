import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomImage, PasswordInput, useKeyboardHeight } from '@/components';
import { endSession } from '@/core/endSession';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { holdsOtherCustomer } from '@/core/statestore/clearCustomer';
import { store } from '@/core/statestore/store';
import { toasts } from '@/core/toast';
import { allowScreenShot, forbidScreenShot } from '@/core/util/device';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { BiometricButton } from '../password/BiometricButton';
import { checkPassword } from '../password/checkPassword';
import { usePasswordEntry } from '../password/usePasswordEntry';

/**
 * The lock: asks for the password after an absence, over the screen that was open. It closes only after the right
 * password.
 */
export default function AuthenticationModal({ onRequestClose }: { onRequestClose: () => void }) {
  const keyboardHeight = useKeyboardHeight();
  useEffect(() => {
    void forbidScreenShot();
    return () => void allowScreenShot();
  }, []);

  const { ref, value, onChangeText, onSubmit, isLoading, biometryType, getPasswordByBiometric } = usePasswordEntry({
    logIn: async (entered, isWanted) => {
      const { code } = await checkPassword(entered);
      if (!isWanted()) return;
      // In a browser, somebody else may have signed in on another tab. Their password must not open this customer's
      // page.
      if (holdsOtherCustomer(store.getState(), code)) return endSession(ROUTE_NAMES.splash);
      // Errors of earlier attempts no longer apply.
      toasts.hide();
      onRequestClose();
    },
    askOwnerAfter: 0,
  });

  return (
    // A view, not a native dialog: an iPhone can't open one over another, such as its share sheet.
    <View style={[styles.page, { paddingBottom: keyboardHeight }]}>
      <View style={[Common.cardContainer, styles.card]}>
        <CustomImage source={Images.tavoroGrenn} style={styles.logo} />
        <PasswordInput
          ref={ref}
          value={value}
          onChangeText={onChangeText}
          lable="کلمه عبور"
          labelColor={Colors.primary}
          description="کلمه عبور را وارد کنید."
          descriptionColor={Colors.lightDark}
          autoComplete="current-password"
          hasSubmit
          onSubmit={onSubmit}
          disabled={!value}
          loading={isLoading}
          editable={!isLoading}
        />
        {biometryType && (
          <BiometricButton
            type={biometryType}
            color={Colors.secondary}
            disabled={isLoading}
            onPress={getPasswordByBiometric}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  card: { marginHorizontal: SPACE_AROUND.large, paddingBottom: SPACE_AROUND.large },
  logo: { alignSelf: 'center' },
});
