import { useState } from 'react';
import { MoneyUnit, TourGuideElements, useSources } from '@/components';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import { useLoad } from '@/core/hooks/useLoad';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import type { Deposit } from '@/core/types/deposit';
import { recordsIn } from '@/core/util/records';
import { PaymentApi } from '../api';
import { packagePayload } from '../check/payloads';
import { TYPE_FIELD } from '../constants';
import { lineOf, withLine, type Line } from '../mobile/line';
import { LineFields } from '../mobile/LineFields';
import { OfferField } from '../mobile/OfferField';
import { PurchasePage } from '../mobile/PurchasePage';
import { SourceField } from '../mobile/SourceField';
import type { InternetPackage } from '../types';
import { packageChargeValidator, packagesOf, PERIOD_FIELD, periodsOf, SIM_TYPE_FIELD } from './packages';
import { usePackages } from './usePackages';

/** Each choice determines what the next one offers. Changing one clears those after it. */
interface Form extends Line {
  simType?: { id: string; title: string };
  duration?: string;
  offer?: InternetPackage;
}

const { packageCharge: tour } = TourGuideElements;

const loadSimTypes = async () => (await PaymentApi.getPackageChargeTypes()).data.packageChargeTypes;

/** The page for buying an internet package for any mobile number. */
export const PackageCharge = () => {
  const operators = useAppSelector((state) => state.app.packageOperators);
  const [form, setForm] = useState<Form>({ phoneNumber: '' });
  const [deposit, setDeposit] = useState<Deposit | null>(null);
  const [wasSubmitted, setWasSubmitted] = useState(false);
  const { phoneNumber, operator, simType, duration, offer } = form;

  const simTypes = useLoad(loadSimTypes);
  const packages = usePackages(operator);
  const sources = useSources();

  const values = { phoneNumber, simType, duration, type: offer, source: deposit, operators };
  const result = packageChargeValidator.validate(values);
  const validation = wasSubmitted ? result : packageChargeValidator.valid();

  const change = (changed: Partial<Form>) => setForm((before) => ({ ...before, offer: undefined, ...changed }));
  const changeLine = (line: Line) => setForm((before) => withLine(before, line));

  const submit = () => {
    setWasSubmitted(true);
    if (!result.isValid || !operator || !simType || !offer || !deposit) return;
    const { packageId: id, title, amountWithTax: amount } = offer;
    navigate(
      ROUTE_NAMES.paymentFinalCheck,
      packagePayload({ phoneNumber, operator, deposit, simType, amount, package: { id, title } }),
    );
  };

  return (
    <PurchasePage
      title="خرید بسته اینترنت"
      contactType={CONTACT_TYPE.package}
      onSavedNumber={(number) => changeLine(lineOf(number, operators))}
      loading={packages.loading}
      onSubmit={submit}
    >
      <LineFields line={form} prefixes={operators} validation={validation.phoneNumber} onChange={changeLine} />
      <OfferField
        label="نوع سیم کارت"
        icon="SimCard"
        testID={SIM_TYPE_FIELD}
        tourElement={tour.simCardType}
        sheetTitle="نوع سیم کارت"
        sheetSubtitle="نوع سیم کارت را انتخاب کنید."
        disabled={!operator}
        load={simTypes}
        rows={recordsIn(simTypes.data?.[operator ?? '']).map(({ id, description }) => ({
          id,
          title: description ?? id,
        }))}
        value={simType?.title}
        onChange={(row) => {
          change({ simType: row, duration: undefined });
          if (row && packages.failed && !packages.loading) void packages.reload();
        }}
        validation={validation.simType}
      />
      <OfferField
        label="مدت"
        icon="Discount"
        testID={PERIOD_FIELD}
        tourElement={tour.time}
        sheetTitle="مدت "
        sheetSubtitle="مدت زمان بسته اینترنتی را انتخاب کنید."
        disabled={!simType}
        load={packages}
        rows={periodsOf(packages.list, simType?.id).map((period) => ({ id: period, title: period }))}
        value={duration}
        onChange={(row) => change({ duration: row?.id })}
        validation={validation.duration}
      />
      <OfferField
        label="نوع"
        icon="Package"
        testID={TYPE_FIELD}
        tourElement={tour.type}
        sheetTitle="نوع "
        sheetSubtitle="نوع بسته را انتخاب کنید."
        disabled={!duration}
        rows={packagesOf(packages.list, simType?.id, duration).map((listed) => ({
          id: listed.packageId,
          title: listed.title,
          template: <MoneyUnit money={listed.amountWithTax} />,
          disable: !listed.amountWithTax,
          offer: listed,
        }))}
        value={offer?.title}
        onChange={(row) => change({ offer: row?.offer })}
        validation={validation.type}
      />
      <SourceField
        sources={sources}
        deposit={deposit}
        sheetSubtitle="سپرده‌ی خرید بسته اینترنتی را از لیست زیر انتخاب کنید."
        validation={validation.source}
        onChange={setDeposit}
      />
    </PurchasePage>
  );
};
