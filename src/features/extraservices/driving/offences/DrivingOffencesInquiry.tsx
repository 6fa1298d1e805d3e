/*
 * Collects the plate, the owner's data and the paying deposit, and orders the inquiry with them.
 * It starts empty from the menu, or filled in from a saved plate. The body is put together and
 * validated on each render, so the press of the button sends just what was last checked. An answer
 * replaces the form with the list of offences, while an unknown outcome clears the deposit and
 * keeps the other entries.
 */
import { useState } from 'react';
import { SwitchButton, TourGuideAuxiliaryStep } from '@/components';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { sendMoney } from '@/core/net/sendMoney';
import { useAppSelector } from '@/core/statestore/store';
import { persianNumberToEnglish } from '@/core/util/digits';
import { DrivingApi } from '../api';
import { FIELDS } from '../constants';
import { FeeDeposit, useFeeDeposit } from '../form/FeeDeposit';
import { FeeNote, InquiryPage } from '../form/InquiryPage';
import { PhoneNumberField } from '../form/PhoneNumberField';
import { TenDigitField } from '../form/TenDigitField';
import { drivingOffenceValidator } from '../form/validators';
import { NumberPlates } from '../plate/NumberPlates';
import { plateNumberOf, splitPlateNumber } from '../plate/plate';
import { offenceListOf } from './listData';

/** Asks which offences a car has, for a fee. */
export const DrivingOffencesInquiry = ({ route }: ScreenProps<'drivingOffencesInquiry'>) => {
  // Missing when the form is opened from the list of services.
  const saved = route.params?.data;
  const ownCode = useAppSelector((state) => state.user.nationalCode);
  // Computed on the first render only. Later edits live in the state, and the saved plate doesn't
  // overwrite them.
  const [plate, setPlate] = useState(() => splitPlateNumber(persianNumberToEnglish(saved?.plateNumber)));
  const [phoneNumber, setPhoneNumber] = useState(saved?.phoneNumber ?? '');
  // The customer's own code is a fallback for a plate saved without one. A saved empty text is
  // kept, since `??` skips only null and undefined.
  const [nationalCode, setNationalCode] = useState(persianNumberToEnglish(saved?.nationalCode ?? ownCode ?? ''));
  const [saveContact, setSaveContact] = useState(true);
  // Starts with a saved `id`, whereas a later choice is kept as an account number. The hook
  // matches either.
  const payer = useFeeDeposit(saved?.depositId);
  const [wasSubmitted, setSubmitted] = useState(false);

  const plateNumber = plateNumberOf(plate) ?? '';
  // The order matters: further saved fields are kept, but the form's values replace those of the
  // same name. A saved deposit that the customer no longer has thus becomes undefined instead of
  // being sent.
  const body = { ...saved, plateNumber, phoneNumber, nationalCode, depositId: payer.deposit?.id, saveContact };
  const checked = drivingOffenceValidator.validate(body);
  // Before the first attempt the fields get the results of a valid form, so that an untouched form
  // shows no errors.
  const validations = wasSubmitted ? checked : drivingOffenceValidator.valid();

  const submit = async () => {
    setSubmitted(true);
    // Reads the real result and not `validations`, which would still be the valid one on the first
    // press.
    if (!checked.isValid) return;
    await sendMoney(DrivingApi.inquiryDrivingOffenses(body), {
      opens: ROUTE_NAMES.drivingOffencesList,
      onAnswered: (answer, replaceForm) => replaceForm(ROUTE_NAMES.drivingOffencesList, offenceListOf(answer, body)),
      // When the customer closes the warning, this form is in front again. The deposit has to be chosen anew, so that
      // one hasty press can't take the fee a second time.
      onUnknown: () => {
        payer.choose(undefined);
        // Without this the cleared deposit would at once be marked as an error.
        setSubmitted(false);
      },
    });
  };

  return (
    <InquiryPage
      title="استعلام خلافی خودرو"
      onSubmit={submit}
      // Until the deposits are loaded, the one that was saved with the plate is missing.
      loading={saved?.depositId !== undefined && !payer.deposit && payer.sources.loading}
      head={
        <>
          <FeeNote name="هزینه استعلام خلافی" />
          <TourGuideAuxiliaryStep elementName="numberPlate">
            <NumberPlates parts={plate} onChange={setPlate} validation={validations.plateNumber} />
          </TourGuideAuxiliaryStep>
        </>
      }
    >
      <PhoneNumberField
        label={FIELDS.phoneNumber.label}
        value={phoneNumber}
        onChange={setPhoneNumber}
        validation={validations.phoneNumber}
      />
      <TenDigitField
        field={FIELDS.nationalCode}
        value={nationalCode}
        onChange={setNationalCode}
        validation={validations.nationalCode}
      />
      <FeeDeposit {...payer} validation={validations.depositId} />
      <TourGuideAuxiliaryStep elementName="favoriteContact">
        <SwitchButton
          description="این شماره پلاک را به پر مراجعه‌ها اضافه کن."
          isEnabled={saveContact}
          setIsEnabled={setSaveContact}
        />
      </TourGuideAuxiliaryStep>
    </InquiryPage>
  );
};
