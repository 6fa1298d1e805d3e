import { StyleSheet, View } from 'react-native';
import { ButtonSheet, CustomText, Divider, Loading, TextButton, type SheetRef } from '@/components';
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

interface Props {
  sheet: SheetRef;
  deposit: DepositDetail;
  /** Why the sheet was opened, if not to look at it. */
  message?: string;
  onBlockPress: () => void;
}

/** The balances of a deposit, and the way to its blocked amounts. */
export const BlockDetails = ({ sheet, deposit, message, onBlockPress }: Props) => {
  const loading = useAppSelector((state) => state.app.loading);
  const { accountNumber, availableBalance } = deposit;
  const blockList = recordsIn(deposit.blockingList);

  const openBlockList = () => {
    sheet.current?.dismiss();
    navigate(ROUTE_NAMES.blockList, { accountNumber, blockList, availableBalance });
  };

  return (
    <ButtonSheet
      sheet={sheet}
      title="جزییات حساب"
      height="75%"
      backgroundColor={Colors.background}
      busy={loading}
      buttonLabel="مسدودی مبلغ"
      onButtonPress={onBlockPress}
    >
      {!!message && <CustomText role="alert" textMessage={message} fontSize={FontSize.xSmall} />}
      <View style={[Common.cardContainer, styles.card]}>
        <BalancesItems
          icon="WalletBalance"
          title="موجودی قابل برداشت"
          desc="مبلغی که می توانید با آن خرید یا برداشت کنید."
          balance={availableBalance}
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
      {blockList.length > 0 && (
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
            onPress={openBlockList}
            style={styles.link}
          />
        </View>
      )}
      {loading && <Loading />}
    </ButtonSheet>
  );
};

const styles = StyleSheet.create({
  card: { gap: INNER_CARD_SPACE.medium, paddingTop: INNER_CARD_SPACE.large, paddingBottom: INNER_CARD_SPACE.large },
  link: { alignSelf: 'flex-end' },
});
