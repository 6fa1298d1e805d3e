import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyScreen, ErrorWidgetContainer, FlatList, PaymentLayout, type SheetHandle } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { usePages } from '@/core/hooks/usePages';
import { sendMoney } from '@/core/net/sendMoney';
import { useAppSelector } from '@/core/statestore/store';
import { recordsIn } from '@/core/util/records';
import { Common } from '@/theme/common';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { MyBillsApi } from '../api';
import type { IssuedBillRecord } from '../types';
import { IssuedBill } from './IssuedBill';
import { onceEach, statusOf } from './issuedBills';
import { ModalActions, type ItemAction } from './ModalActions';
import { PaymentModalComponent } from './PaymentModalComponent';

const PAGE_SIZE = 100;

const loadPage = async (page: number) => {
  const { data } = await MyBillsApi.getMyBills({ page, size: PAGE_SIZE });
  return { rows: recordsIn(data.data), hasMoreData: (data.data?.length ?? 0) >= PAGE_SIZE };
};

const Gap = () => <View style={styles.gap} />;

/** The bills found by the customer's direct debits. Each can be paid at once, or its automatic payment cancelled. */
export const BillDirectDebit = () => {
  const inset = useAppSelector((state) => state.app.bottom);
  const { rows, loading, failed, loadMore, reload } = usePages(loadPage);
  const bills = useMemo(() => onceEach(rows), [rows]);
  const [chosen, setChosen] = useState<IssuedBillRecord>();
  const actionSheet = useRef<SheetHandle>(null);
  const paymentsSheet = useRef<SheetHandle>(null);

  const choose = (bill: IssuedBillRecord) => {
    setChosen(bill);
    (statusOf(bill)?.actions ? actionSheet : paymentsSheet).current?.present();
  };

  // The list loads again, and shows what became of the bill.
  const onAnswered = () => undefined;
  const payNow = ({ id }: IssuedBillRecord) => sendMoney(MyBillsApi.payMyBill({ billId: id }), { onAnswered });

  const cancel = ({ id }: IssuedBillRecord) =>
    sendMoney(MyBillsApi.deleteMyBills(id), {
      onAnswered,
      howToCheck:
        'ممکن است پرداخت خودکار قبض برای این دوره لغو نشده باشد. لطفا آن را در «لیست پرداخت خودکار» صفحه‌ی «پرداخت قبض» بررسی کنید.',
    });

  const { PAY_BILL, CANCEL_BILL, BILL_INQUIRY_PAYMENT } = PERMISSION_KEYS;
  const actions = {
    pay: {
      id: 'pay',
      title: 'پرداخت لحظه‌ای',
      icon: 'BillDirectDebitNoColor',
      permission: PAY_BILL,
      action: payNow,
      final: true,
    },
    cancel: {
      id: 'cancel',
      title: 'لفو پرداخت خودکار این دوره',
      icon: 'RemoveBillDirectDebit',
      permission: CANCEL_BILL,
      disable: chosen?.status === 'CANCELED',
      action: cancel,
      final: true,
    },
    payments: {
      id: 'payments',
      title: 'تراکنش‌ها',
      icon: 'Swap',
      permission: BILL_INQUIRY_PAYMENT,
      action: () => paymentsSheet.current?.present(),
    },
  } satisfies Record<string, ItemAction<IssuedBillRecord>>;
  const offered = (chosen && statusOf(chosen)?.actions) ?? [];

  return (
    <PaymentLayout title="لیست پرداخت خودکار" hasBack activeScroll={false} isLoading={loading}>
      {failed && (
        <ErrorWidgetContainer missing="لیست پرداخت خودکار" getData={() => void reload()} style={styles.failure} />
      )}
      {bills.length > 0 && (
        <FlatList.SimpleList
          data={bills}
          renderItem={({ item }) => <IssuedBill bill={item} onPress={() => choose(item)} />}
          ItemSeparatorComponent={Gap}
          onEndReached={loadMore}
          backgroundColor="transparent"
          style={[Common.noShadow, styles.list]}
          contentContainerStyle={[Common.contentContainer, { paddingBottom: SPACE_AROUND.medium + inset }]}
        />
      )}
      {bills.length === 0 && !loading && !failed && (
        <EmptyScreen source={Images.billDirectDebit} hasLottie={false} message="قبضی برای نمایش وجود ندارد." />
      )}
      <ModalActions<IssuedBillRecord>
        ref={actionSheet}
        item={chosen}
        title={chosen?.title}
        subtitle={chosen?.number}
        data={offered.map((name) => actions[name])}
      />
      <PaymentModalComponent ref={paymentsSheet} bill={chosen} />
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, flexGrow: 1, paddingBottom: 0, borderRadius: 0 },
  gap: { height: SPACE_AROUND.medium },
  failure: { margin: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.medium },
});
