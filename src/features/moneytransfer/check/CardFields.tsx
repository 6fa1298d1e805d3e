import { useEffect, useEffectEvent, useRef, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonInput, Label, type TextInputRef } from '@/components';
import { CVV2_INPUT, EXPIRY_INPUT, SECRET_INPUT, type CardSecrets } from '@/features/cardaccounts';
import { os } from '@/platform/os';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  secrets: CardSecrets;
  /** How often the form has been checked. Each time, the first field with an error gets the focus. */
  checks: number;
  /** Gets the PIN's field. */
  pin: RefObject<TextInputRef | null>;
  pinLabel?: string;
  isPinDisabled?: boolean;
  /** Shown inside the PIN's field. */
  pinButton?: ReactNode;
}

const CVV2_LENGTH = 4;
const DATE_PART_LENGTH = 2;

const returnKeyType = os === 'ios' ? 'done' : 'next';
const DIGITS = { ...EXPIRY_INPUT, returnKeyType } as const;

/** CVV2, expiry and second PIN of the paying card. When a field is full, the next one gets the focus. */
export const CardFields = ({
  secrets: { field },
  checks,
  pin: password,
  pinLabel = 'رمز دوم کارت',
  isPinDisabled,
  pinButton,
}: Props) => {
  const ccv2 = useRef<TextInputRef>(null);
  const month = useRef<TextInputRef>(null);
  const year = useRef<TextInputRef>(null);

  // On a small screen the field with the error may be out of view. Focusing it scrolls to it.
  const focusFirstFault = useEffectEvent(() => {
    const faulty = (['ccv2', 'month', 'year', 'password'] as const).find((name) => field(name).validation?.isInvalid);
    if (faulty) ({ ccv2, month, year, password })[faulty].current?.focus();
  });
  useEffect(() => {
    if (checks) focusFirstFault();
  }, [checks]);

  const change = (name: 'ccv2' | 'month' | 'year', text: string, next: typeof password) => {
    field(name).onChangeText(text);
    const isFull = text.length === (name === 'ccv2' ? CVV2_LENGTH : DATE_PART_LENGTH);
    // After the next render, since the PIN's field may become enabled only then.
    if (isFull) setTimeout(() => next.current?.focus());
  };

  return (
    <View style={styles.fields}>
      <View style={styles.row}>
        <CommonInput
          {...CVV2_INPUT}
          {...field('ccv2')}
          getRef={ccv2}
          label="CVV2"
          placeholder="رمز روی کارت"
          isRequiered
          returnKeyType={returnKeyType}
          maxLength={CVV2_LENGTH}
          onChangeText={(text) => change('ccv2', text, field('month').value && field('year').value ? password : month)}
          style={styles.half}
        />
        <View style={styles.half}>
          <Label label="تاریخ انقضا" isRequired />
          <View style={styles.expiry}>
            <CommonInput
              {...DIGITS}
              {...field('month')}
              getRef={month}
              placeholder="ماه"
              maxLength={DATE_PART_LENGTH}
              onChangeText={(text) => change('month', /^[01]/.test(text) ? text : '', year)}
              onSubmitEditing={() => year.current?.focus()}
              inputStyle={styles.centred}
              style={styles.half}
            />
            <CommonInput
              {...DIGITS}
              {...field('year')}
              getRef={year}
              placeholder="سال"
              maxLength={DATE_PART_LENGTH}
              onChangeText={(text) => change('year', text, password)}
              onSubmitEditing={() => password.current?.focus()}
              inputStyle={styles.centred}
              style={styles.half}
            />
          </View>
        </View>
      </View>
      <CommonInput
        {...SECRET_INPUT}
        {...field('password')}
        getRef={password}
        label={pinLabel}
        isRequiered
        returnKeyType={returnKeyType}
        disable={isPinDisabled}
        leftIcon={pinButton}
        height={50}
        inputContainerStyle={styles.undimmed}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  fields: { gap: SPACE_AROUND.medium },
  row: { flexDirection: 'row', gap: SPACE_AROUND.medium },
  expiry: { flexDirection: 'row', gap: SPACE_AROUND.xSmall },
  half: { flex: 1 },
  centred: { textAlign: 'center' },
  // The button inside the field has its own disabled style. Dimmed twice, it couldn't be read.
  undimmed: { opacity: 1 },
});
