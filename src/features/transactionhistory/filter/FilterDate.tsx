/*
 * Draws two masked text fields from the rows of `DAYS` and keeps no state of its own. The texts
 * come in through `inputs`, and an edit goes back to the parent together with the name of its
 * field. A text that is missing from `inputs` is drawn as an empty one.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import { CommonInput, CustomText, type TextInputRef } from '@/components';
import { Common } from '@/theme/common';

const DAYS = [
  { name: 'fromDate', placeholder: 'از تاریخ' },
  { name: 'toDate', placeholder: 'تا تاریخ' },
] as const;

/**
 * Derived from `DAYS`, whose names `as const` keeps literal, so this is "fromDate" or "toDate" and
 * follows the rows.
 */
type Name = (typeof DAYS)[number]['name'];

interface Props {
  inputs: Partial<Record<Name, string>>;
  onChangeText: (name: Name, text: string) => void;
  /** The ref of both fields. */
  getRefInput?: Ref<TextInputRef | null>;
  onFocus?: () => void;
  onBlur?: () => void;
}

const DAY_MASK = { type: 'custom', options: { mask: '9999/99/99' } } as const;

/** Two fields for a range of Persian dates, which are typed. The parent validates them. */
export const FilterDate = ({ inputs, onChangeText, getRefInput, onFocus, onBlur }: Props) => (
  <View style={Common.spaced}>
    <CustomText textMessage="فیلتر تراکنش‌ها" centred />
    {DAYS.map(({ name, placeholder }) => (
      <CommonInput
        key={name}
        icon="Calender"
        placeholder={placeholder}
        keyboardType="numeric"
        maskInput
        maskOptions={DAY_MASK}
        value={inputs[name] ?? ''}
        onChangeText={(text) => onChangeText(name, text)}
        getRef={getRefInput}
        onFocus={onFocus}
        onBlur={onBlur}
      />
    ))}
  </View>
);
