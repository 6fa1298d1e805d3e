import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  Button,
  ButtonSheet,
  CustomText,
  EmptyScreen,
  ErrorWidgetContainer,
  GreenHeader,
  Loading,
  type SheetHandle,
} from '@/components';
import { returnTo } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { sendMoney } from '@/core/net/sendMoney';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import type { BlockedAmount } from '@/core/types/deposit';
import { getMoney } from '@/core/util/money';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { DepositsApi } from '../api';
import { useDepositDetail } from '../details/useDepositDetail';
import { BlockRow } from './BlockRow';
import { howToCheck, releasing, releasingAll } from './requests';

const question = (row?: BlockedAmount) =>
  `با انجام این عملیات مبلغ ${row?.amount ? `${getMoney(row.amount)} ریال` : 'مسدود شده'} به موجودی قابل برداشت شما اضافه می‌شود. آیا از رفع مسدودی مطمئن هستید؟`;

/** The page with the blocked amounts of a deposit, which can be released one by one or all at once. */
export const BlockList = ({ route: { params }, navigation }: ScreenProps<'blockList'>) => {
  const { accountNumber } = params;
  const inset = useAppSelector((state) => state.app.bottom);
  const { deposit, isCurrent, failed, reload } = useDepositDetail(accountNumber);
  const rows = isCurrent ? recordsIn(deposit?.blockingList) : [];

  const sheet = useRef<SheetHandle>(null);
  const [selectedBlock, select] = useState<BlockedAmount>();

  const ask = (row: BlockedAmount) => {
    select(row);
    sheet.current?.present();
  };
  const release = (row: BlockedAmount) => {
    sheet.current?.dismiss();
    return sendMoney(DepositsApi.blockDeposit(releasing(accountNumber, row)), {
      onAnswered: () =>
        showToast('رفع مسدودی', `${getMoney(row.amount)} ریال با موفقیت در حساب شما رفع مسدودی شد.`, 'info'),
      howToCheck: howToCheck(accountNumber),
    });
  };
  const closeAll = () =>
    sendMoney(DepositsApi.blockDeposit(releasingAll(accountNumber)), {
      onAnswered: () => {
        if (navigation.isFocused()) returnTo(ROUTE_NAMES.depositDetail, { accountNumber });
        showToast('موفقیت آمیز', 'مبالغ مسدود شده قابل برداشت می باشد.', 'info');
      },
      howToCheck: howToCheck(accountNumber),
    });

  return (
    <View style={styles.page}>
      <GreenHeader hasBack headerTitle="لیست مسدودی" />
      {rows.length > 0 && (
        <>
          <ScrollView contentContainerStyle={styles.rows}>
            {rows.map((row, index) => (
              <BlockRow key={index} row={row} onPress={() => ask(row)} />
            ))}
          </ScrollView>
          <Button
            final
            buttonLabel=" رفع مسدودی کل مبالغ سپرده"
            onSubmit={closeAll}
            wrapperStyle={[styles.button, { marginBottom: inset + SPACE_AROUND.large }]}
          />
        </>
      )}
      {isCurrent && rows.length === 0 && (
        <EmptyScreen
          source={Images.emptyList}
          width={150}
          height={150}
          hasLottie={false}
          message="مبلغ مسدود شده‌ای برای نمایش وجود ندارد."
        />
      )}
      {failed && <ErrorWidgetContainer missing="لیست مسدودی" getData={reload} style={styles.failure} />}
      {!isCurrent && !failed && <Loading />}
      <ButtonSheet
        final
        sheet={sheet}
        title="مبلغ مسدودی"
        height="50%"
        disabled={!selectedBlock?.amount}
        onButtonPress={() => selectedBlock && release(selectedBlock)}
      >
        <CustomText textMessage={question(selectedBlock)} thin />
      </ButtonSheet>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  rows: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  failure: { margin: SPACE_AROUND.medium },
  button: { marginTop: SPACE_AROUND.medium, marginHorizontal: SPACE_AROUND.large },
});
