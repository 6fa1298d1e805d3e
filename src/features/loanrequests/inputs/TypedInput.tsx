import { CommonInput } from '@/components';
import { MOBILE_INPUT, MONEY_MASK } from '@/core/constants/inputs';
import { persianNumberToEnglish } from '@/core/util/digits';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
import type { IconName } from '@/theme/icons/names';
import { INPUT_TYPE, VALIDATION_TYPE } from '../enums';
import { notesOf } from './notes';
import type { InputProps } from './types';

const KINDS: Partial<Record<string, { icon: IconName; maxLength?: number }>> = {
  [INPUT_TYPE.AMOUNT]: { icon: 'Money' },
  [INPUT_TYPE.NATIONAL_CODE]: { icon: 'Profile', maxLength: 10 },
  [INPUT_TYPE.PHONE_NUMBER]: { icon: 'Mobile' },
};

/**
 * Rules that only Latin digits can satisfy. A field with one of these rules is for a code or a number, even if the bank
 * gives it another type.
 */
const CODE_RULES = new Set<string>([VALIDATION_TYPE.PATTERN, VALIDATION_TYPE.MIN, VALIDATION_TYPE.MAX]);

/** The field for texts, numbers, amounts, national codes and mobile numbers. */
export const TypedInput = (props: InputProps) => {
  const { parameter, value, setValue } = props;
  const { type, icon, defaultValue } = parameter;
  const isText = type === INPUT_TYPE.TEXT;
  const isCode = recordsIn(parameter.validations).some(({ key }) => CODE_RULES.has(key));
  const read = isCode ? persianNumberToEnglish : String;
  const shown = String(value ?? defaultValue?.text ?? '');
  return (
    <CommonInput
      {...notesOf(props)}
      value={shown}
      onChangeText={(text) => setValue(read(text))}
      // An emptied field counts as its default, which is shown again once the customer has finished typing.
      onBlur={() => value === '' && defaultValue?.text && setValue(null)}
      hasClose
      clear={setValue}
      keyboardType={isText ? 'default' : 'numeric'}
      maxLength={KINDS[type]?.maxLength}
      // Not the kit's `AmountField`, since the bank expects the separators too.
      maskInput={type === INPUT_TYPE.AMOUNT}
      maskOptions={MONEY_MASK}
      {...(type === INPUT_TYPE.PHONE_NUMBER && MOBILE_INPUT)}
      hasIcon={Object.keys(icon ?? {}).length > 0}
      icon={KINDS[type]?.icon ?? (icon?.data as IconName | undefined)}
      iconColor={icon?.color || Colors.primary}
      inputStyle={{ fontFamily: isText ? VazirFont.medium : IranSans.regular, fontSize: FontSize.large }}
    />
  );
};
