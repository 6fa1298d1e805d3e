import { useRef, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { PasswordInput, type TextInputRef } from '@/components';
import type { BiometryType } from '@/platform/keychain/types';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { fieldOnGreen } from '../layout/fieldOnGreen';
import { LoginPage } from '../layout/LoginPage';
import { AUTH_TEXTS } from '../texts';
import { BiometricButton } from './BiometricButton';

interface Props {
  ref?: Ref<TextInputRef>;
  /** Focuses the field on mount. */
  autoFocus?: boolean;
  value: string;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
  isLoading: boolean;
  noLogo: boolean;
}

interface EnterProps extends Props {
  sendOtpPassword: () => void;
  biometryType?: BiometryType;
  getPasswordByBiometric: () => void;
}

interface SetProps extends Props {
  confirmValue: string;
  onConfirmChangeText: (text: string) => void;
  hasConfirmError: boolean;
  /** The rules for the password. */
  description: string;
}

const { labels, descriptions, errors } = AUTH_TEXTS.fa.inputs;

/** Asks a known customer for the password. */
export const EnterPassword = ({
  noLogo,
  onSubmit,
  isLoading,
  sendOtpPassword,
  biometryType,
  getPasswordByBiometric,
  ...field
}: EnterProps) => (
  <LoginPage noLogo={noLogo}>
    <PasswordInput
      {...field}
      lable={labels.hasPassword}
      description={descriptions.hasPassword}
      autoComplete="current-password"
      hasSubmit
      onSubmit={onSubmit}
      disabled={!field.value}
      loading={isLoading}
      editable={!isLoading}
      leftAction
      leftActionSubmit={sendOtpPassword}
      boxStyle={fieldOnGreen}
    />
    {biometryType && (
      <BiometricButton type={biometryType} color={Colors.light} disabled={isLoading} onPress={getPasswordByBiometric} />
    )}
  </LoginPage>
);

/** Asks for the first password of an account, and to repeat it. */
export const SetPassword = ({
  noLogo,
  onSubmit,
  isLoading,
  description,
  confirmValue,
  onConfirmChangeText,
  hasConfirmError,
  ...field
}: SetProps) => {
  const repeated = useRef<TextInputRef>(null);
  return (
    <LoginPage noLogo={noLogo} hasAbout={false}>
      <PasswordInput
        {...field}
        lable={labels.password}
        description={description}
        autoComplete="new-password"
        editable={!isLoading}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => repeated.current?.focus()}
        boxStyle={fieldOnGreen}
        style={styles.first}
      />
      <PasswordInput
        ref={repeated}
        value={confirmValue}
        onChangeText={onConfirmChangeText}
        aria-label={labels.repeatPassword}
        description={descriptions.repeatPassword}
        autoComplete="new-password"
        hasSubmit
        onSubmit={onSubmit}
        disabled={!field.value || !confirmValue}
        loading={isLoading}
        editable={!isLoading}
        hasError={hasConfirmError}
        error={errors.confirmPassword}
        boxStyle={fieldOnGreen}
      />
    </LoginPage>
  );
};

const styles = StyleSheet.create({
  first: { marginBottom: SPACE_AROUND.medium },
});
