/*
 * Draws a page with a label, one numeric field, a description with an optional link, and an error
 * line. It holds no state: the screens GetNationalCode and GetPhoneNumber own the text and the
 * error, and hear of changes through the callbacks. While loading is true, the field can't be
 * edited and the link is disabled, so the text stays as it was when the request began.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText, ErrorLine, Press, SubmitField } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { fieldOnGreen } from '../layout/fieldOnGreen';
import { LoginPage } from '../layout/LoginPage';

type Field = ComponentProps<typeof SubmitField>;

/**
 * These props reach SubmitField unchanged through the rest parameter. The ones declared below are
 * used by the layout itself, which derives the field's editable, disabled and color from them.
 */
interface Props extends Pick<Field, 'icon' | 'mask' | 'maxLength' | 'onChangeText' | 'onFocus' | 'onSubmit'> {
  label: string;
  /**
   * As long as this is empty, SubmitField is disabled.
   */
  value: string;
  description: string;
  /** The error in what was typed. */
  error?: string;
  loading: boolean;
  /** A link to another way to identify oneself. */
  textButton?: { label: string; onPress: () => void };
}

/** The layout for the first forms of a sign-in, which ask one question each. */
export const LoginLayout = ({ label, description, error, loading, value, textButton, ...field }: Props) => (
  <LoginPage>
    <CustomText textMessage={label} color={Colors.light} fontSize={FontSize.medium} style={styles.inset} />
    <SubmitField
      {...field}
      value={value}
      loading={loading}
      editable={!loading}
      disabled={!value}
      color={error ? Colors.danger : Colors.primary}
      keyboardType="numeric"
      testID="nationalCode"
      aria-label={label}
      boxStyle={[fieldOnGreen, styles.field]}
    />
    <View style={[styles.inset, styles.help]}>
      <CustomText {...SmallPrint} textMessage={description} color={Colors.light} style={styles.description} />
      {textButton && (
        <Press onPress={textButton.onPress} disabled={loading} wide>
          <CustomText textMessage={textButton.label} color={Colors.light} fontSize={FontSize.xSmall} />
        </Press>
      )}
    </View>
    <ErrorLine text={error} isOnGreen style={styles.error} />
  </LoginPage>
);

const styles = StyleSheet.create({
  inset: { marginHorizontal: SPACE_AROUND.medium },
  field: { marginVertical: SPACE_AROUND.small },
  help: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACE_AROUND.medium },
  description: { flex: 1 },
  error: { marginTop: SPACE_AROUND.medium },
});
