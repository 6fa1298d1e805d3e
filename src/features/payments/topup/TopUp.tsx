import { useRef, useState } from 'react';
import { CommonInput, TourGuideAuxiliaryStep, TourGuideElements, useSources, type SheetHandle } from '@/components';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import { useLastKnown } from '@/core/hooks/useLastKnown';
import { useLoad } from '@/core/hooks/useLoad';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import type { Deposit } from '@/core/types/deposit';
import { getMoney } from '@/core/util/money';
import { recordsIn } from '@/core/util/records';
import { PaymentApi } from '../api';
import { topUpPayload } from '../check/payloads';
import { cleanNumber } from '../cleanNumber';
import { AMOUNT_FIELD, TYPE_FIELD } from '../constants';
import { spokenDeposit } from '../deposits';
import { lineOf, withLine, type Line } from '../mobile/line';
import { LineFields } from '../mobile/LineFields';
import { OfferField } from '../mobile/OfferField';
import { PurchasePage } from '../mobile/PurchasePage';
import { SourceField } from '../mobile/SourceField';
import { AmountModal } from './AmountModal';
import { topUpValidator } from './topUpValidator';

interface Form extends Line {
  amount?: number;
  type?: { id: string; title: string };
}

const loadTypes = async () => (await PaymentApi.getTopUpTypes()).data.topUpChargeTypes;

/** The page for buying a top-up for any mobile number. */
export const TopUp = ({ route }: ScreenProps<'topUp'>) => {
  const { voiceCommand } = route.params ?? {};
  const { prefix, chargeAmount } = useAppSelector((state) => state.app.operators);
  const types = useLoad(loadTypes);
  const sources = useSources();
  const amountSheet = useRef<Pick<SheetHandle, 'present'>>(null);

  const spoken = voiceCommand?.destinations?.[0]?.contact;
  const [form, setForm] = useState<Form>(() => ({
    ...lineOf(spoken ? cleanNumber(spoken) : '', prefix),
    amount: voiceCommand?.amount,
  }));
  // Undefined until the customer has chosen or cleared the deposit.
  const [picked, setPicked] = useState<Deposit | null>();
  const [wasSubmitted, setWasSubmitted] = useState(false);

  const { phoneNumber, operator, amount, type } = form;
  // The list is loaded again after a change at the bank.
  const deposits = useLastKnown(sources.deposits);
  const deposit = picked === undefined ? spokenDeposit(voiceCommand?.sources, deposits) : picked;
  const typeRows = recordsIn(operator ? types.data?.[operator] : []).map(({ id, logo, description }) => ({
    id,
    title: description ?? id,
    icon: logo ?? undefined,
  }));

  const result = topUpValidator.validate({ phoneNumber, amount, type: type?.id, source: deposit, operators: prefix });
  const validation = wasSubmitted ? result : topUpValidator.valid();

  const change = (changed: Partial<Form>) => setForm((before) => ({ ...before, ...changed }));
  const changeLine = (line: Line) => setForm((before) => withLine(before, line));

  const submit = () => {
    setWasSubmitted(true);
    if (!result.isValid || !operator || !amount || !type || !deposit) return;
    navigate(ROUTE_NAMES.paymentFinalCheck, topUpPayload({ phoneNumber, operator, amount, deposit, chargeType: type }));
  };

  return (
    <PurchasePage
      title="شارژ سیم کارت"
      contactType={CONTACT_TYPE.phone}
      onSavedNumber={(number) => changeLine(lineOf(number, prefix))}
      onSubmit={submit}
    >
      <LineFields line={form} prefixes={prefix} validation={validation.phoneNumber} onChange={changeLine} />
      <TourGuideAuxiliaryStep elementName={TourGuideElements.topUp.amount}>
        <CommonInput
          label="مبلغ (ریال)"
          icon="Money"
          testID={AMOUNT_FIELD}
          pressable
          disable={!operator}
          value={amount ? getMoney(amount) : ''}
          onPress={() => amountSheet.current?.present()}
          hasClose
          clear={() => change({ amount: undefined })}
          validation={validation.amount}
        />
      </TourGuideAuxiliaryStep>
      <AmountModal
        ref={amountSheet}
        suggestedAmount={chargeAmount?.[operator ?? ''] ?? []}
        onChoose={(chosen) => change({ amount: chosen })}
      />
      <OfferField
        label="نوع"
        icon="Discount"
        testID={TYPE_FIELD}
        tourElement={TourGuideElements.topUp.type}
        sheetTitle="نوع شارژ"
        disabled={!operator}
        load={types}
        rows={typeRows}
        value={type?.title}
        onChange={(row) => change({ type: row })}
        validation={validation.type}
      />
      <SourceField
        sources={sources}
        deposit={deposit}
        sheetSubtitle="سپرده‌ی خرید شارژ را از لیست زیر انتخاب کنید."
        validation={validation.source}
        onChange={setPicked}
      />
    </PurchasePage>
  );
};
