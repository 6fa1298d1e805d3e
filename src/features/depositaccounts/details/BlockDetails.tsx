import { StyleSheet, View } from 'react-native';
import {
  ButtonSheet,
  CustomText,
  Divider,
  ErrorWidgetContainer,
  Loading,
  TextButton,
  type SheetRef,
} from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import type { DepositDetail } from '@/core/types/deposit';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { BalancesItems } from './BalancesItems';
import type { LoadedDeposit } from './useDepositDetail';

const Balances = ({ deposit, onListPress }: { deposit: DepositDetail; onListPress: () => void }) => (
  <>
    <View style={[Common.cardContainer, styles.card]}>
      <BalancesItems
        icon="WalletBalance"
        title="موجودی قابل برداشت"
        desc="مبلغی که می توانید با آن خرید یا برداشت کنید."
        balance={deposit.availableBalance}
        color={Colors.lightDark}
      />
      <Divider left={0} />
      <BalancesItems
        icon="WalletLight"
        title="موجودی کل"
        desc="مجموع موجودی قابل برداشت و مسدود شده"
        balance={deposit.currentBalance}
        color={Colors.primary}
      />
    </View>
    {recordsIn(deposit.blockingList).length > 0 && (
      <View style={[Common.cardContainer, styles.card]}>
        <BalancesItems
          icon="Block"
          title="مجموع مبالغ مسدود شده"
          desc="مجموع مبالغی که مسدود کرده‌اید. "
          balance={deposit.blockBalance ?? 0}
          color={Colors.lightDark}
        />
        <TextButton
          label="لیست مبالغ مسدود شده"
          hasIcon={false}
          hasLeftIcon
          icon="ArrowLeft"
          onPress={onListPress}
          style={styles.link}
        />
      </View>
    )}
  </>
);

interface Props extends LoadedDeposit {
  sheet: SheetRef;
  /** Why another action has opened this sheet; undefined when the customer has opened it. */
  message?: string;
  onBlockPress: () => void;
}

/** The balances of a deposit, with a link to its blocked amounts. */
export const BlockDetails = ({ sheet, deposit, isCurrent, failed, reload, message, onBlockPress }: Props) => {
  const loading = useAppSelector((state) => state.app.loading);

  const openBlockList = () => {
    sheet.current?.dismiss();
    navigate(ROUTE_NAMES.blockList, { accountNumber: deposit.accountNumber });
  };

  return (
    <ButtonSheet
      sheet={sheet}
      title="جزییات حساب"
      height="75%"
      backgroundColor={Colors.background}
      busy={loading}
      // The sheet is busy only with loading, which Back may interrupt.
      backHandler
      disabled={!isCurrent}
      buttonLabel="مسدودی مبلغ"
      onButtonPress={onBlockPress}
    >
      {!!message && <CustomText role="alert" textMessage={message} fontSize={FontSize.xSmall} />}
      {isCurrent && <Balances deposit={deposit} onListPress={openBlockList} />}
      {failed && <ErrorWidgetContainer missing="موجودی سپرده" getData={reload} />}
      {!isCurrent && !failed && <Loading />}
    </ButtonSheet>
  );
};

const styles = StyleSheet.create({
  card: { gap: INNER_CARD_SPACE.medium, paddingTop: INNER_CARD_SPACE.large, paddingBottom: INNER_CARD_SPACE.large },
  link: { alignSelf: 'flex-end' },
});
