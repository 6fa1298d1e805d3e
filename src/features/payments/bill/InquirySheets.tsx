import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { DepositSheet, TitledSheet, useSources, type SheetHandle } from '@/components';
import { useChange } from '@/core/hooks/useChange';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { showToast } from '@/core/toast';
import type { Deposit } from '@/core/types/deposit';
import { billPayload } from '../check/payloads';
import { allDeposits, spokenDeposit } from '../deposits';
import type { BillPaymentParams } from '../types';
import { TOO_SMALL_AMOUNT } from './constants';
import { DueBills } from './DueBills';
import type { PayableBill } from './inquiry';

interface Props extends Pick<BillPaymentParams, 'billType' | 'voiceSources'> {
  /**
   * The answer to the latest inquiry. Each new answer opens the first sheet or, if there is nothing to pay, shows a
   * toast.
   */
  bills: PayableBill[] | undefined;
}

/** The sheets between an inquiry and the final check: first the bills that are due, then the deposit that pays. */
export const InquirySheets = ({ billType, voiceSources, bills }: Props) => {
  const navigation = useNavigation();
  const sources = useSources();
  const sheet = useRef<SheetHandle>(null);
  const [depositSheet, setDepositSheet] = useState<SheetHandle>();
  const [chosen, setChosen] = useState<PayableBill>();
  // The deposit from the voice command is used only once: a customer who comes back from the final check may want
  // another.
  const [spoken, setSpoken] = useState(voiceSources);
  const dismiss = () => sheet.current?.dismiss();

  useChange(bills, (due) => {
    if (!due) return dismiss();
    // A notification may have opened another page meanwhile.
    if (!navigation.isFocused()) return;
    if (!due.length) return showToast('آخرین قبض پرداخت شده است!', undefined, 'info');
    if (due.some(({ kind }) => !kind)) return showToast('پرداخت این نوع قبض ممکن نیست.');
    sheet.current?.present();
  });

  const pay = (bill: PayableBill, deposit: Deposit) =>
    navigate(ROUTE_NAMES.paymentFinalCheck, billPayload({ ...bill, kind: bill.kind ?? billType, deposit }));

  const goToDepositModal = (bill: PayableBill) => {
    if (!(Number(bill.amount) > TOO_SMALL_AMOUNT)) return showToast('مبلغ قبض باید بیشتر از ۲۰۰۰ تومان باشد!');
    dismiss();
    const deposits = allDeposits(sources.deposits);
    const known = deposits.length === 1 ? deposits[0] : spokenDeposit(spoken, sources.deposits);
    setSpoken(undefined);
    if (known) return pay(bill, known);
    setChosen(bill);
    depositSheet?.present();
  };

  return (
    <>
      <TitledSheet ref={sheet} title="استعلام قبض" snapPoints={['55%', '80%']} index={1} indicator>
        <DueBills billType={billType} bills={bills ?? []} onChoose={goToDepositModal} />
      </TitledSheet>
      <DepositSheet
        title="انتخاب سپرده"
        subtitle="سپرده‌ی پرداخت قبض را از لیست زیر انتخاب کنید."
        sources={sources}
        onPick={(deposit) => chosen && pay(chosen, deposit)}
        getRef={setDepositSheet}
      />
    </>
  );
};
