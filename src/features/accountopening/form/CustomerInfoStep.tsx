/*
 * Draws the form for the details that complete an application, and holds their values until the
 * whole form is sent. Each field reports its change into one state object; the serial number and
 * the postal code also go to the bank right away, through a queue of promises. The submit button
 * validates, waits for that queue and then hands all values to onPress. Messages stay hidden until
 * its first press. The cities on offer depend on the chosen province, so another province empties
 * birthLocation.
 */
import { useRef, useState } from 'react';
import { DashDivider, LoadingInteraction, PlaceField, type Place } from '@/components';
import { INPUT_TYPES } from '@/core/constants/inputs';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { reportUnlessTold } from '@/core/net/errors';
import { useAppSelector } from '@/core/statestore/store';
import { CustomerDefinitionApi } from '../api';
import { StepPage } from '../wizard/StepPage';
import { calcMinimumDate, today, type ApplicantValues, type Occupation } from './applicant';
import type { GroupCode } from './DepositGroup';
import { DepositGroupSheet } from './DepositGroupSheet';
import { customerInfoValidators, FIELDS } from './fields';
import { FormCard } from './FormCard';
import { MarriedState } from './MarriedState';
import { OCCUPATIONS } from './occupations';
import { PostalCodeComponent } from './PostalCodeComponent';
import { SerialNumber } from './SerialNumber';
import { SheetField } from './SheetField';
import { useCities, useProvinces } from './usePlaces';

interface Props {
  initData: ApplicantValues;
  /**
   * Sets the earliest issue date that can be picked. Without a readable date no lower limit is
   * passed on.
   */
  birthDate?: string | null;
  /** Called when the bank has accepted these fields, before the form is sent. */
  onSent: (part: Pick<ApplicantValues, 'serialNumber' | 'postalCode'>) => void;
  /**
   * Gets the complete values, and only after they have passed validation. The returned promise is
   * awaited as part of the submit.
   */
  onPress: (values: ApplicantValues) => Promise<unknown>;
}

const LIST_SHEET = { snapPoints: ['80%'] };

/** Asks for what the bank can't read from the national card. */
export const CustomerInfoStep = ({ initData, birthDate, onSent, onPress }: Props) => {
  const depositGroupEnabled = useAppSelector((state) => state.deposit.depositGroupEnabled);
  // May be empty; the list below then falls back to OCCUPATIONS.
  const occupationCodes = useAppSelector((state) => state.deposit.occupationCodes);
  // initData is only the starting value. A later change of that prop doesn't reach the form, so a
  // parent that wants other values has to mount the step again.
  const [values, setValues] = useState(initData);
  const [wasSubmitted, setSubmitted] = useState(false);
  const provinces = useProvinces();
  // The id is undefined until a province is chosen.
  const cities = useCities(values.province?.id);
  // Requests are sent one after another, the form last: a slow request with an earlier value must not overwrite a later
  // one.
  const updates = useRef<Promise<unknown>>(Promise.resolve());

  // Computed on each render, so it belongs to the values on the screen and needs no reset after a
  // change.
  const validation = customerInfoValidators.validate(values);
  // Before the first submit the fields get no result, so an untouched form isn't full of errors.
  // From then on the messages follow each change.
  const shown = wasSubmitted ? validation : undefined;
  // Merges into the latest state instead of the values of this render, so two changes made before
  // the next render don't undo each other.
  const change = (changed: Partial<ApplicantValues>) => setValues((before) => ({ ...before, ...changed }));

  // Each caller passes just one of the two fields, so the request and onSent carry only what has
  // changed.
  const changeAndSend = (changed: Pick<ApplicantValues, 'serialNumber' | 'postalCode'>) => {
    change(changed);
    // Clearing a field changes the form alone: null or an empty text is never sent.
    if (!changed.serialNumber && !changed.postalCode) return;
    // onSent follows a successful request only. The catch belongs to this link of the chain and
    // not to the submit, so that one refused request doesn't hold up those queued behind it.
    updates.current = updates.current
      .then(() => CustomerDefinitionApi.updateDefineCustomerV2(changed))
      .then(() => onSent(changed))
      .catch(reportUnlessTold);
  };

  // Choosing the same province again changes nothing, so birthLocation survives. Another province,
  // or none, clears it, because a city of the old province wouldn't fit the new one. With province
  // 1 held, picking id 1 keeps the city and picking id 2 drops it.
  const changeProvince = (province?: Place) =>
    change(province && province.id === values.province?.id ? {} : { province, birthLocation: undefined });

  const [onsubmit, isSending] = useLockedRequest(async () => {
    // Set before the check, so that a refused press makes the messages appear.
    setSubmitted(true);
    if (!validation.isValid) return;
    await updates.current;
    await onPress(values);
  });

  return (
    <StepPage
      buttonLabel="تایید اطلاعات"
      onPress={onsubmit}
      loading={isSending}
      overlay={<LoadingInteraction loading={isSending} />}
    >
      <FormCard title="اطلاعات مشتری">
        <SheetField<string>
          field={FIELDS.serialNumber}
          text={values.serialNumber}
          modalData={{ type: INPUT_TYPES.CUSTOM, CustomTemplate: SerialNumber }}
          validation={shown?.serialNumber}
          onChange={(serialNumber) => changeAndSend({ serialNumber })}
        />
        <DashDivider />
        <MarriedState married={values.married} onChange={(married) => change({ married })} />
        <SheetField<string>
          field={FIELDS.issueDate}
          text={values.issueDate}
          modalData={{
            type: INPUT_TYPES.DATE,
            title: 'انتخاب تاریخ',
            data: values.issueDate,
            minimumDate: calcMinimumDate(birthDate),
            maximumDate: today(),
            isLongAgo: true,
          }}
          validation={shown?.issueDate}
          onChange={(issueDate) => change({ issueDate })}
        />
        <SheetField<string>
          field={{ ...FIELDS.postalCode, description: undefined }}
          text={values.postalCode}
          modalData={{ type: INPUT_TYPES.CUSTOM, CustomTemplate: PostalCodeComponent }}
          validation={shown?.postalCode}
          onChange={(postalCode) => changeAndSend({ postalCode })}
        />
        <PlaceField
          label={FIELDS.province.label}
          sheetTitle="انتخاب استان"
          places={provinces}
          value={values.province}
          validation={shown?.province}
          onChange={changeProvince}
        />
        <PlaceField
          label={FIELDS.birthLocation.label}
          description={FIELDS.birthLocation.description}
          sheetTitle="انتخاب محل صدور شناسنامه"
          places={cities}
          value={values.birthLocation}
          validation={shown?.birthLocation}
          onChange={(birthLocation) => change({ birthLocation })}
        />
        <SheetField<Occupation>
          field={FIELDS.occupation}
          text={values.occupation?.title}
          modalData={{
            type: INPUT_TYPES.SELECTIVE,
            title: 'انتخاب شغل',
            data: occupationCodes.length ? occupationCodes : OCCUPATIONS,
            modalProps: LIST_SHEET,
          }}
          validation={shown?.occupation}
          onChange={(occupation) => change({ occupation })}
        />
        {depositGroupEnabled && (
          <SheetField<GroupCode>
            field={FIELDS.depositGroup}
            isOptional
            text={values.depositGroup?.value}
            modalData={{ type: INPUT_TYPES.CUSTOM, CustomTemplate: DepositGroupSheet, data: values.depositGroup }}
            onChange={(depositGroup) => change({ depositGroup })}
          />
        )}
      </FormCard>
    </StepPage>
  );
};
