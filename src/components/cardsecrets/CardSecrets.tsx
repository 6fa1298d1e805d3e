/*
 * Draws the fields for a card's secrets and moves the focus through them as they fill up. The
 * texts and their validation live in the `secrets` object passed in; this component holds nothing
 * but references to the inputs. Typing goes through `change`, and for all fields but the PIN it
 * then goes on to the next one, once the kept text has its full length. The keyboard's submit key
 * does the same from month and year, full or not.
 */
import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonInput } from '@/components/input/CommonInput';
import type { TextInputRef } from '@/components/input/CustomTextInput';
import { Label } from '@/components/label/Label';
import { os } from '@/platform/os';
import { SPACE_AROUND } from '@/theme/sizes';
import { CCV2_FIELD, keptOf, MONTH_FIELD, PASSWORD_FIELD, YEAR_FIELD, type CardField } from './cardFields';
import type { CardSecretsState } from './useCardSecrets';

interface Props {
  /**
   * Owned by the caller, which can therefore read the values or fill them in from outside.
   */
  secrets: CardSecretsState;
  hasPin?: boolean;
  pinLabel?: string;
  isPinDisabled?: boolean;
  /** Inside the PIN's field: `SecondPassword`, where the card has dynamic ones. */
  pinButton?: ReactNode;
}

/**
 * The longest code the field takes. One with three digits fits as well but doesn't move the focus
 * by itself.
 */
const CVV2_LENGTH = 4;
/**
 * "05" fills the month and moves on to the year; after "5" the customer has to use the submit key
 * or tap.
 */
const DATE_PART_LENGTH = 2;

/** Browsers ignore "off" on a hidden field and would fill in, or offer to save, the customer's password. */
const HIDDEN = { secureTextEntry: true, autoComplete: 'one-time-code' } as const;

/** CVV2, expiry and second PIN of a card. A full field passes the focus on. */
export const CardSecrets = ({ secrets, hasPin = true, pinLabel = 'رمز دوم کارت', isPinDisabled, pinButton }: Props) => {
  const { values, validations, change } = secrets;
  // The CVV2 field has no reference, as nothing leads back to it. `pin` stays null without a PIN
  // field, so the `?.` at each focus call makes that last step do nothing.
  const month = useRef<TextInputRef>(null);
  const year = useRef<TextInputRef>(null);
  const pin = useRef<TextInputRef>(null);

  // Meant to be spread first: what follows replaces parts of it. `HIDDEN` changes `autoComplete`,
  // and the fields that pass on the focus bring their own `onChangeText`.
  const propsOf = (field: CardField) =>
    ({
      value: values[field],
      // In effect for the PIN alone, which is the last field and has nowhere to move on to.
      onChangeText: (text: string) => change(field, text),
      validation: validations[field],
      showErrorMessage: validations[field].isInvalid,
      keyboardType: 'numeric',
      returnKeyType: os === 'ios' ? 'done' : 'next',
      autoComplete: 'off',
      importantForAutofill: 'no',
      hasIcon: false,
    }) as const;

  // The length is taken from what `keptOf` makes of the new text and not from `values`, which
  // still holds the text of the last render. Characters that aren't kept therefore don't count.
  // Deleting from "12" to "1" leaves the focus where it is.
  const changeAndMoveOn = (field: CardField, text: string, length: number, next: typeof pin) => {
    change(field, text);
    // After the render, by which the PIN's field may only become enabled.
    if (keptOf(field, text).length === length) setTimeout(() => next.current?.focus());
  };

  // A full CVV2 leads to the PIN if month and year are both filled, and otherwise to the month,
  // even if just the year is missing.
  return (
    <View style={styles.fields}>
      <View style={styles.row}>
        <CommonInput
          {...propsOf(CCV2_FIELD)}
          {...HIDDEN}
          label="CVV2"
          placeholder="رمز روی کارت"
          isRequiered
          maxLength={CVV2_LENGTH}
          onChangeText={(text) =>
            changeAndMoveOn(CCV2_FIELD, text, CVV2_LENGTH, values.month && values.year ? pin : month)
          }
          style={styles.half}
        />
        <View style={styles.half}>
          <Label label="تاریخ انقضا" isRequired />
          <View style={styles.expiry}>
            <CommonInput
              {...propsOf(MONTH_FIELD)}
              getRef={month}
              placeholder="ماه"
              maxLength={DATE_PART_LENGTH}
              onChangeText={(text) => changeAndMoveOn(MONTH_FIELD, text, DATE_PART_LENGTH, year)}
              onSubmitEditing={() => year.current?.focus()}
              inputStyle={styles.centred}
              style={styles.half}
            />
            <CommonInput
              {...propsOf(YEAR_FIELD)}
              getRef={year}
              placeholder="سال"
              maxLength={DATE_PART_LENGTH}
              onChangeText={(text) => changeAndMoveOn(YEAR_FIELD, text, DATE_PART_LENGTH, pin)}
              onSubmitEditing={() => pin.current?.focus()}
              inputStyle={styles.centred}
              style={styles.half}
            />
          </View>
        </View>
      </View>
      {hasPin && (
        <CommonInput
          {...propsOf(PASSWORD_FIELD)}
          {...HIDDEN}
          getRef={pin}
          label={pinLabel}
          isRequiered
          disable={isPinDisabled}
          leftIcon={pinButton}
          height={50}
        />
      )}
    </View>
  );
};

/**
 * `half` shares a row equally and is used at two levels: CVV2 beside the expiry date, and within
 * that the month beside the year.
 */
const styles = StyleSheet.create({
  fields: { gap: SPACE_AROUND.medium },
  row: { flexDirection: 'row', gap: SPACE_AROUND.medium },
  expiry: { flexDirection: 'row', gap: SPACE_AROUND.xSmall },
  half: { flex: 1 },
  centred: { textAlign: 'center' },
});
