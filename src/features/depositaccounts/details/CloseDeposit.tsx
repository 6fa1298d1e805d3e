import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonSheet, CustomText, DepositSheet, Svg, useSources, type SheetHandle } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';
import type { Deposit } from '@/core/types/deposit';
import { recordsIn } from '@/core/util/records';
import { DepositsApi } from '../api';

export interface CloseDepositHandle {
  /** Asks for a confirmation. For an empty deposit. */
  confirm(): void;
  /** Asks which deposit gets the balance, then for a confirmation. */
  chooseTarget(): void;
}

/** The sheets that close a deposit. */
export const CloseDeposit = ({ ref, accountNumber }: { ref: Ref<CloseDepositHandle>; accountNumber: string }) => {
  const sources = useSources();
  const [choice, setChoice] = useState<SheetHandle>();
  const confirmation = useRef<SheetHandle>(null);
  const target = useRef<string | null>(null);

  const confirm = (toAccountNumber: string | null) => {
    target.current = toAccountNumber;
    confirmation.current?.present();
  };
  useImperativeHandle(ref, () => ({ confirm: () => confirm(null), chooseTarget: () => choice?.present() }));

  const fetchCloseDeposit = () => {
    confirmation.current?.dismiss();
    return sendMoney(DepositsApi.closeDeposit({ accountNumber, toAccountNumber: target.current }), {
      onAnswered: () => {
        showToast('موفقیت آمیز', 'سپرده‌ی شما با موفقیت بسته شد.', 'info');
        navigate(ROUTE_NAMES.tabScreens, {
          screen: ROUTE_NAMES.tabs.cardAndDeposit,
          params: { screen: ROUTE_NAMES.depositAndCardTabs.deposit },
        });
      },
      howToCheck: 'لطفا قبل از تکرار، در فهرست «سپرده‌ها» بررسی کنید که سپرده بسته شده است یا نه.',
    });
  };

  const others = (list: Deposit[]) => recordsIn(list).filter((deposit) => deposit.accountNumber !== accountNumber);
  const deposits = sources.deposits && {
    favoriteItems: others(sources.deposits.favoriteItems),
    otherItems: others(sources.deposits.otherItems),
  };

  return (
    <>
      <DepositSheet
        title="انتخاب سپرده"
        subtitle="سپرده‌ای را بابت انتقال موجودی فعلی انتخاب کنید."
        sources={{ ...sources, deposits }}
        onPick={(deposit) => confirm(deposit.accountNumber)}
        getRef={setChoice}
      />
      <ButtonSheet final sheet={confirmation} title="بستن سپرده" height={420} onButtonPress={fetchCloseDeposit}>
        <Svg name="Warning" size={56} style={styles.sign} />
        <CustomText textMessage={`پس از تایید، سپرده‌ی ${accountNumber} بسته می‌گردد.`} centred />
        <CustomText textMessage="این عملیات برگشت‌پذیر نیست." thin centred />
      </ButtonSheet>
    </>
  );
};

const styles = StyleSheet.create({
  sign: { alignSelf: 'center' },
});
