import { useState } from 'react';
import { CommonInput } from '@/components';
import { INPUT_TYPES } from '@/core/constants/inputs';
import { persianNumberToEnglish } from '@/core/util/digits';
import { FIELDS, identityValidators } from '../form/fields';
import { FormCard } from '../form/FormCard';
import { SheetField } from '../form/SheetField';
import type { IdentityBody } from '../types';
import { StepPage } from '../wizard/StepPage';

interface Props {
  loading: boolean;
  onPress: (values: IdentityBody) => unknown;
}

const LONGEST_NUMBER = 10;

/** Asks for the identity number and the birth date, by which the bank finds the applicant in the civil register. */
export const IdentityInformation = ({ loading, onPress }: Props) => {
  const [identityNumber, setIdentityNumber] = useState('');
  const [birthDate, setBirthDate] = useState('');
  const [wasSubmitted, setSubmitted] = useState(false);
  const values = { identityNumber: identityNumber.trim(), birthDate };
  const validation = identityValidators.validate(values);
  const shown = wasSubmitted ? validation : undefined;

  const submit = () => {
    setSubmitted(true);
    return validation.isValid && onPress(values);
  };

  return (
    <StepPage buttonLabel="تایید اطلاعات" onPress={submit} loading={loading}>
      <FormCard title="مشخصات فردی">
        <CommonInput
          {...FIELDS.identityNumber}
          isRequiered
          keyboardType="numeric"
          maxLength={LONGEST_NUMBER}
          value={identityNumber}
          onChangeText={(text) => setIdentityNumber(persianNumberToEnglish(text))}
          hasClose
          validation={shown?.identityNumber}
        />
        <SheetField
          field={FIELDS.birthDate}
          text={birthDate}
          modalData={{ type: INPUT_TYPES.DATE, title: 'انتخاب تاریخ', data: birthDate, isLongAgo: true }}
          validation={shown?.birthDate}
          onChange={(day) => setBirthDate(day ?? '')}
        />
      </FormCard>
    </StepPage>
  );
};
