import { useRef, useState } from 'react';
import { CommonInput, ModalBase, type SheetHandle } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { persianNumberToEnglish } from '@/core/util/digits';
import { keyboard } from '@/platform/keyboard';
import { DrivingApi, type Score } from '../api';
import { FIELDS_RISK_POINTS as FIELDS } from '../constants';
import { InquiryPage } from '../form/InquiryPage';
import { TenDigitField } from '../form/TenDigitField';
import { riskPointValidator } from '../form/validators';
import { ResultSheet } from './ResultSheet';
import { RiskResult } from './RiskResult';
import { gaugeOf } from './score';

/** Asks for a driver's risk score: the customer's own, or that of another person. */
export const DrivingRiskPoint = ({ navigation }: ScreenProps<'drivingRiskPoint'>) => {
  const ownCode = useAppSelector((state) => state.user.nationalCode);
  const ownBirthDate = useAppSelector((state) => state.user.formattedBirthdate);
  const [nationalCode, setNationalCode] = useState(ownCode ?? '');
  const [birthDate, setBirthDate] = useState(persianNumberToEnglish(ownBirthDate ?? ''));
  const [wasSubmitted, setSubmitted] = useState(false);
  const [score, setScore] = useState<Score>();
  const [calendar, setCalendar] = useState<SheetHandle>();
  const sheet = useRef<SheetHandle>(null);

  const checked = riskPointValidator.validate({ nationalCode, birthDate });
  const validations = wasSubmitted ? checked : riskPointValidator.valid();

  const [submitPress, loading] = useLockedRequest(async () => {
    setSubmitted(true);
    if (!checked.isValid) return;
    const { data } = await DrivingApi.inquiryRiskScore({ nationalCode, birthDate });
    setScore(data?.score);
    if (navigation.isFocused()) sheet.current?.present();
  });

  return (
    <InquiryPage
      title="استعلام ریسک رانندگی"
      note="از طریق این بخش ریسک رانندگی شما (رانندگی پر خطر یا کم خطر) بر اساس امتیازات کسب شده تعیین می‌گردد."
      onSubmit={submitPress}
      loading={loading}
    >
      <TenDigitField
        field={FIELDS.nationalCode}
        value={nationalCode}
        onChange={setNationalCode}
        validation={validations.nationalCode}
        disabled={loading}
      />
      <CommonInput
        label={FIELDS.birthday.label}
        icon="Calender"
        pressable
        value={birthDate}
        onPress={() => {
          setSubmitted(false);
          keyboard.dismiss();
          calendar?.present();
        }}
        hasClose
        clear={() => setBirthDate('')}
        disable={loading}
        validation={validations.birthDate}
      />
      <ModalBase
        modalData={{ type: 'DATE', title: FIELDS.birthday.label, data: birthDate, isLongAgo: true }}
        onPress={(day) => setBirthDate(day ?? '')}
        getModaRef={setCalendar}
      />
      <ResultSheet sheet={sheet} title="نتیجه‌ی استعلام" hasButton={!!gaugeOf(score)}>
        <RiskResult score={score} />
      </ResultSheet>
    </InquiryPage>
  );
};
