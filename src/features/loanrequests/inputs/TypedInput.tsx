import { CommonInput } from '@/components';
import { MONEY_MASK } from '@/core/constants/inputs';
import { mobileNumberIn } from '@/core/util/mobileNumber';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
import type { IconName } from '@/theme/icons/names';
import { INPUT_TYPE } from '../enums';
import { notesOf } from './notes';
import type { InputProps } from './types';

const KINDS: Partial<Record<string, { icon: IconName; maxLength?: number }>> = {
  [INPUT_TYPE.AMOUNT]: { icon: 'Money' },
  [INPUT_TYPE.NATIONAL_CODE]: { icon: 'Profile', maxLength: 10 },
  [INPUT_TYPE.PHONE_NUMBER]: { icon: 'Mobile' },
};

/** Texts, numbers, amounts, national codes and mobile numbers. */
export const TypedInput = (props: InputProps) => {
  const { parameter, value, setValue } = props;
  const { type, icon, defaultValue } = parameter;
  const isText = type === INPUT_TYPE.TEXT;
  return (
    <CommonInput
      {...notesOf(props)}
      value={String(value ?? defaultValue?.text ?? '')}
      onChangeText={(text) => setValue(type === INPUT_TYPE.PHONE_NUMBER ? mobileNumberIn(text) : text)}
      // An emptied field counts as its default, which comes back once the customer has finished typing.
      onBlur={() => value === '' && defaultValue?.text && setValue(null)}
      hasClose
      clear={setValue}
      keyboardType={isText ? 'default' : 'numeric'}
      maxLength={KINDS[type]?.maxLength}
      maskInput={type === INPUT_TYPE.AMOUNT}
      maskOptions={MONEY_MASK}
      hasIcon={Object.keys(icon ?? {}).length > 0}
      icon={KINDS[type]?.icon ?? (icon?.data as IconName | undefined)}
      iconColor={icon?.color || Colors.primary}
      inputStyle={{ fontFamily: isText ? VazirFont.medium : IranSans.regular, fontSize: FontSize.large }}
    />
  );
};
