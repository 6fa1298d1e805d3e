import { useEffect, useEffectEvent, useState } from 'react';
import { persianNumberToEnglish } from '@/core/util/digits';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { keyboard } from '@/platform/keyboard';
import { CODE_LENGTH } from './fields';

/** Tells the sheet which value its "تایید" button accepts, and how to check it before. */
export type OnDraft<Value> = (draft: { value?: Value; validateField?: () => boolean }) => void;

/**
 * The props of a ten-character field in a sheet. The message of `validate` is shown under the field. `isAcceptable`
 * runs after it, and tells the customer itself why a value is refused.
 */
export function useCodeDraft(
  onDraft: OnDraft<string>,
  validate: (text: string) => FieldValidation,
  isAcceptable: (text: string) => boolean = () => true,
) {
  const [value, setValue] = useState('');
  const [validation, setValidation] = useState<FieldValidation>();

  const report = useEffectEvent((text: string) =>
    onDraft({
      value: text,
      validateField: () => {
        const result = validate(text);
        setValidation(result);
        return !result.isInvalid && isAcceptable(text);
      },
    }),
  );
  useEffect(() => report(value), [value]);

  const type = (text: string) => {
    setValue(persianNumberToEnglish(text));
    setValidation(undefined);
  };

  return {
    value,
    validation,
    maxLength: CODE_LENGTH,
    hasClose: true,
    onChangeText: type,
    onSubmitEditing: () => keyboard.dismiss(),
  };
}
