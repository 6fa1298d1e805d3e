import { useRef, useState, type ComponentProps } from 'react';
import type { SheetHandle } from '@/components';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { sendMoney } from '@/core/net/sendMoney';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { miladitoShamsi } from '@/core/util/dates';
import { DrivingApi, type LicenceInfo } from '../api';
import { FIELDS_NEGATIVE_POINTS as FIELDS } from '../constants';
import { FeeDeposit, useFeeDeposit } from '../form/FeeDeposit';
import { FeeNote, InquiryPage } from '../form/InquiryPage';
import { PhoneNumberField } from '../form/PhoneNumberField';
import { TenDigitField } from '../form/TenDigitField';
import { negativePointValidator } from '../form/validators';
import { NEGATIVE_SCORE_LABEL, negativeScoreOf, NegativeScoreResult } from './NegativeScoreResult';
import { ResultSheet } from './ResultSheet';

/** Asks, for a fee, how many negative points a driving licence has. */
export const DrivingNegativePoint = ({ route }: ScreenProps<'drivingNegativePoint'>) => {
  const nationalCode = useAppSelector((state) => state.user.nationalCode) ?? '';
  const [form, setForm] = useState<LicenceInfo>({ nationalCode, ...route.params?.data });
  const payer = useFeeDeposit(form.depositId);
  const [wasSubmitted, setSubmitted] = useState(false);
  const [result, setResult] = useState<ComponentProps<typeof NegativeScoreResult>>();
  const sheet = useRef<SheetHandle>(null);
  const isMounted = useIsMounted();

  const body = { ...form, depositId: payer.deposit?.accountNumber };
  const checked = negativePointValidator.validate(body);
  const validations = wasSubmitted ? checked : negativePointValidator.valid();

  const input = (name: keyof typeof FIELDS) => ({
    value: form[name],
    onChange: (value: string) => setForm((before) => ({ ...before, [name]: value })),
    validation: validations[name],
  });

  const submit = async () => {
    setSubmitted(true);
    if (!checked.isValid) return;
    const { outcome } = await sendMoney(DrivingApi.inquiryNegativeScore(body), {
      onAnswered: (answer) => {
        // After a long absence this page is closed, but the customer has paid for the answer.
        if (!isMounted.current) return void showToast(NEGATIVE_SCORE_LABEL, negativeScoreOf(answer), 'info');
        setResult({ answer, date: miladitoShamsi(Date.now(), 'jYYYY/jM/jD') });
        sheet.current?.present();
      },
    });
    if (outcome !== 'answered' && outcome !== 'unknown') return;
    // When the customer closes the result or the warning, this form is in front again. The deposit has to be chosen
    // anew, so that one hasty press can't take the fee a second time.
    payer.choose(undefined);
    setSubmitted(false);
  };

  return (
    <InquiryPage
      title="استعلام نمره منفی گواهینامه"
      head={<FeeNote name="هزینه استعلام نمره منفی" />}
      onSubmit={submit}
    >
      <TenDigitField field={FIELDS.licenseNumber} {...input('licenseNumber')} />
      <PhoneNumberField label={FIELDS.phoneNumber.label} {...input('phoneNumber')} />
      <TenDigitField field={FIELDS.nationalCode} {...input('nationalCode')} />
      <FeeDeposit {...payer} validation={validations.depositId} />
      <ResultSheet sheet={sheet} title="نتیجه‌ی استعلام نمره منفی گواهینامه">
        {result && <NegativeScoreResult {...result} />}
      </ResultSheet>
    </InquiryPage>
  );
};
