import { useRef, useState, type ComponentProps } from 'react';
import { StyleSheet, View, type Animated, type ScrollView } from 'react-native';
import {
  AccountBar,
  AccountHead,
  HorizontalMenu,
  TourGuideAuxiliary,
  TourGuideAuxiliaryStep,
  TourGuideElements,
} from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import type { DepositDetail } from '@/core/types/deposit';
import { TransactionsList } from '@/features/transactionhistory';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { WithdrawalNotice } from '../WithdrawalNotice';

interface Props {
  deposit: DepositDetail;
  menus: ComponentProps<typeof HorizontalMenu>['menus'];
  /** Whether the notice of a missing right to withdraw may be shown. */
  hasNotice: boolean;
  shake: Animated.Value;
  onMorePress: () => void;
  onBalanceLongPress: () => void;
  /** Called when the statement is pulled down. */
  onRefresh: () => unknown;
}

const tour = TourGuideElements.depositDetails;
const { tourKey } = tour.horizontalMenuContent;

export const DepositDetailsTemplate = ({
  deposit,
  menus,
  hasNotice,
  shake,
  onMorePress,
  onBalanceLongPress,
  onRefresh,
}: Props) => {
  const websiteUrl = useAppSelector((state) => state.app.websiteUrl);
  const menu = useRef<ScrollView>(null);
  const [isPageToured, setPageToured] = useState(false);
  const { accountNumber, shaba } = deposit;
  return (
    <>
      <AccountBar
        number={accountNumber}
        title={deposit.title}
        icon={deposit.businessFlag ? 'Work' : undefined}
        onMorePress={onMorePress}
      />
      <AccountHead
        shaba={shaba}
        onBalanceLongPress={onBalanceLongPress}
        balances={[
          { title: 'موجودی کل', amount: deposit.currentBalance, color: Colors.primary },
          { title: 'مبالغ مسدود شده', amount: deposit.blockBalance, color: Colors.lightDark },
          { title: 'موجودی قابل برداشت', amount: deposit.availableBalance, color: Colors.dark },
        ]}
      >
        <HorizontalMenu
          menus={menus}
          color={Colors.primary}
          marginLeft={SPACE_AROUND.xSmall}
          scrollViewRef={menu}
          tourKey={tourKey}
          shaba={shaba}
          accountNumber={accountNumber}
          owner={deposit.owner}
          siteName={websiteUrl ?? undefined}
        />
      </AccountHead>
      {hasNotice && <WithdrawalNotice {...deposit} animationRef={shake} style={styles.notice} />}
      <TourGuideAuxiliaryStep elementName={tour.transactionsList}>
        <View style={styles.statement}>
          <TransactionsList accountNumber={accountNumber} onRefresh={onRefresh} />
        </View>
      </TourGuideAuxiliaryStep>
      <TourGuideAuxiliary onStop={() => setPageToured(true)} />
      {isPageToured && <TourGuideAuxiliary tourKey={tourKey} horizontal scrollViewRef={menu} />}
    </>
  );
};

const styles = StyleSheet.create({
  notice: { marginTop: SPACE_AROUND.medium, marginHorizontal: SPACE_AROUND.medium },
  statement: { flex: 1 },
});
