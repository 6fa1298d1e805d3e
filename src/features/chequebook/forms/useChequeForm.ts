import { useCallback, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useChange } from '@/core/hooks/useChange';
import type { MoneyOrder } from '@/core/net/moneyOrder';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { AMOUNT_FIELD, CUSTOMER_TYPE_FIELD, DUE_DATE_FIELD, NATIONAL_CODE_FIELD, RECEIVER_NAME } from '../constants';
import { useChequeOrder } from '../useChequeOrder';
import { EMPTY_FORM, type ChequeValues } from './rules';
import { useShahabLookup } from './useShahabLookup';

type Findings = { isValid: boolean } & { [Field in keyof ChequeValues]?: FieldValidation };

interface Steps {
  sayadId: string;
  validate: (values: ChequeValues) => Findings;
  order: (values: ChequeValues) => MoneyOrder<unknown>;
  /** The message after a success. */
  done: string;
}

const AT_THE_TOP = [CUSTOMER_TYPE_FIELD, NATIONAL_CODE_FIELD, RECEIVER_NAME] as const;
const IN_THE_MIDDLE = [DUE_DATE_FIELD, AMOUNT_FIELD] as const;
/** The scroll position a little above the due date, at every font size. */
const MIDDLE_Y = 600;

/** The state of the forms in which a cheque is issued or transferred to somebody. */
export function useChequeForm({ sayadId, validate, order, done }: Steps) {
  const send = useChequeOrder(sayadId);
  const [values, setValues] = useState(EMPTY_FORM);
  const [findings, setFindings] = useState<Findings>({ isValid: true });
  const change = useCallback((changed: Partial<ChequeValues>) => setValues((old) => ({ ...old, ...changed })), []);
  const lookup = useShahabLookup(values, change);
  const page = useRef<ScrollView>(null);

  // The form is longer than the screen, so the first field with an error is scrolled into view.
  useChange(findings, (found) => {
    const hasFaultIn = (fields: readonly (keyof ChequeValues)[]) => fields.some((field) => found[field]?.isInvalid);
    if (hasFaultIn(AT_THE_TOP)) page.current?.scrollTo({ y: 0 });
    else if (hasFaultIn(IN_THE_MIDDLE)) page.current?.scrollTo({ y: MIDDLE_Y });
    else if (!found.isValid) page.current?.scrollToEnd();
  });

  const submit = async () => {
    // While the name is being looked up, the field still holds the previous receiver's. The loading overlay stops
    // touches, but not the keyboard.
    if (lookup.isRunning) return;
    const found = validate(values);
    setFindings(found);
    if (!found.isValid) return;
    await send(order(values), done);
  };

  const standing = validate(values);
  /**
   * Props for a field's `CommonInput`. An error appears when the form is submitted, and disappears as soon as it is
   * corrected.
   */
  const faultOf = (field: keyof ChequeValues) => ({
    validation: findings[field]?.isInvalid ? standing[field] : undefined,
  });

  return { form: { values, change, faultOf, lookup }, page, submit };
}

export type ChequeForm = ReturnType<typeof useChequeForm>['form'];
