import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label, PasswordInput, SubmitField, Timer, type TextInputRef } from '@/components';
import { reportUnlessTold } from '@/core/net/errors';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { AuthApi } from '../api';

export interface ResetFields {
  /** The code from the SMS. */
  otp: string;
  password: string;
  confirmPassword: string;
}

export interface ResetFormProps {
  fields: ResetFields;
  onChangeText: (field: keyof ResetFields, text: string) => void;
  codeLength: number;
  /** The rules for the password. */
  description?: string;
  loading: boolean;
  resetPassword: () => void;
}

/** The texts around the form, which a sheet and a page share. */
export const AROUND_FORM = {
  title: 'فراموشی کلمه عبور',
  save: 'ذخیره',
  leave: 'آیا از لغو درخواست فراموشی کلمه عبور مطمئن هستید؟',
} as const;

const LABELS = { otp: 'کد پیامک ارسالی', password: 'کلمه عبور جدید', confirmPassword: 'تکرار کلمه عبور' };

const look = { svgColor: Colors.lightDark, borderColor: Colors.shadow, descriptionColor: Colors.dark };

/** The form for a new password: the code from an SMS, and the password twice. */
export const ResetForm = ({
  fields,
  onChangeText,
  codeLength,
  description,
  loading,
  resetPassword,
}: ResetFormProps) => {
  // Increases with each request for a code, which restarts the countdown even if the request fails.
  const [codesAsked, setCodesAsked] = useState(0);
  const password = useRef<TextInputRef>(null);
  const confirmPassword = useRef<TextInputRef>(null);

  const sendCode = () => {
    setCodesAsked(codesAsked + 1);
    return AuthApi.sendOtpToResetPassword().catch(reportUnlessTold);
  };

  const field = (name: keyof ResetFields) => ({
    value: fields[name],
    onChangeText: (text: string) => onChangeText(name, text),
    editable: !loading,
    'aria-label': LABELS[name],
  });

  return (
    <View style={styles.form}>
      <View>
        <Label label={LABELS.otp} />
        <View style={styles.code}>
          <Timer start={codesAsked} buttonLable="ارسال کد" buttonStyle onPress={sendCode} />
          <SubmitField
            {...field('otp')}
            icon="Password"
            color={Colors.lightDark}
            borderColor={Colors.shadow}
            keyboardType="numeric"
            autoComplete="one-time-code"
            maxLength={codeLength}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => password.current?.focus()}
            boxStyle={styles.field}
          />
        </View>
      </View>
      <PasswordInput
        {...field('password')}
        {...look}
        ref={password}
        customLabel={() => <Label label={LABELS.password} />}
        description={description}
        autoComplete="new-password"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmPassword.current?.focus()}
      />
      <PasswordInput
        {...field('confirmPassword')}
        {...look}
        ref={confirmPassword}
        customLabel={() => <Label label={LABELS.confirmPassword} />}
        autoComplete="new-password"
        onSubmitEditing={resetPassword}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  form: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  code: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xSmall },
  field: { flex: 1 },
});
