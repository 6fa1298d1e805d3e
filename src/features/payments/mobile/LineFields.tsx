import { TourGuideElements } from '@/components';
import { width } from '@/core/constants/device';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import type { OperatorPrefixes } from '@/core/util/operators';
import { PHONE_NUMBER_FIELD } from '../constants';
import { lineOf, type Line } from './line';
import { NumberField } from './NumberField';
import { OperatorImage } from './OperatorImage';
import { OperatorSelector } from './OperatorSelector';

/**
 * On a narrower phone the logo would cover the number, since two buttons are beside the field. The operator is also
 * shown in the selector.
 */
const HAS_ROOM_FOR_LOGO = width >= 360;

interface Props {
  line: Line;
  prefixes: OperatorPrefixes;
  validation: FieldValidation;
  onChange: (line: Line) => void;
}

/** Asks for a mobile number and its operator. */
export const LineFields = ({ line: { phoneNumber, operator }, prefixes, validation, onChange }: Props) => (
  <>
    <NumberField
      label="شماره همراه را وارد کنید مثلا: ۰۹۳۵۱۲۳۴۵۶۷"
      icon="Mobile"
      testID={PHONE_NUMBER_FIELD}
      tourElement={TourGuideElements.topUp.phoneNumber}
      value={phoneNumber}
      onChange={(number) => onChange(lineOf(number, prefixes))}
      leftIcon={HAS_ROOM_FOR_LOGO && <OperatorImage source={operator} />}
      validation={validation}
      hasOwnNumber
      hasContacts
    />
    <OperatorSelector
      operators={Object.keys(prefixes ?? {})}
      selected={operator}
      changeOperator={(chosen) => onChange({ phoneNumber, operator: chosen })}
    />
  </>
);
