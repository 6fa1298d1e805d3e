/*
 * Lays out the page of one wallet: a header, the balance with its menu, and the transactions. It
 * holds no state and chooses between content, skeleton and error from `wallet`, `isCurrent` and
 * `failed`. Once a record exists, the actions and the list stay mounted through every reload, and
 * only the balance area is swapped.
 */
import { StyleSheet, View } from 'react-native';
import { DaySkeleton, ErrorWidgetContainer, GreenHeader, TourGuideAuxiliary, TourGuideElements } from '@/components';
import { goHome } from '@/core/navigation/goHome';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { Failure } from '../Failure';
import { walletKind } from '../kinds';
import { DigitalRialTransactionList } from '../statement/DigitalRialTransactionList';
import type { Wallet } from '../types';
import { RialWalletBalance, WalletHeaderSkeleton, WalletMenusSkeleton } from './RialWalletBalance';
import { WalletActions } from './WalletActions';

interface Props {
  /** The record that was loaded last. */
  wallet?: Wallet;
  /** False after a payment or another change, until the wallet has been loaded again. */
  isCurrent: boolean;
  /** The last attempt to load it has failed. */
  failed: boolean;
  /**
   * Loads the wallet again. It serves the retry buttons as well as pulling down the list.
   */
  reload: () => unknown;
  /**
   * Handed to the actions, which call it after the wallet's state has changed.
   */
  leave: () => void;
}

/**
 * Stands in for the balance and the menu, both on the first load and while a known wallet is
 * loaded again.
 */
const HeadSkeleton = () => (
  <>
    <WalletHeaderSkeleton />
    <WalletMenusSkeleton />
  </>
);

/**
 * With a record, `isCurrent` decides first: a failure then only adds a hint beside the balance. If
 * the record isn't current, a failure shows the error box and otherwise the skeleton appears.
 * Without a record, a failure takes up the whole page. The list gets an undefined balance while
 * the record isn't current, so that it doesn't take an old balance for a new one.
 */
export const DigitalRialWalletTemplate = ({ wallet, isCurrent, failed, reload, leave }: Props) => (
  <View style={styles.page}>
    <GreenHeader
      hasBack
      onBackPress={goHome}
      loading={!wallet && !failed}
      headerTitle={wallet?.walletID ?? 'کیف ریال'}
      headerSubtitle={wallet && walletKind(wallet.walletType).desc}
    />
    {wallet ? (
      <>
        <TourGuideAuxiliary tourKey={TourGuideElements.rialDigital.rialHorizontalMenuContent.tourKey} />
        <View style={styles.head}>
          {isCurrent ? (
            <RialWalletBalance wallet={wallet} isStale={failed} reload={reload} />
          ) : failed ? (
            <ErrorWidgetContainer missing="موجودی کیف پول" getData={reload} style={Common.noShadow} />
          ) : (
            <HeadSkeleton />
          )}
          <WalletActions wallet={wallet} isHidden={!isCurrent} leave={leave} />
        </View>
        <DigitalRialTransactionList
          walletID={wallet.walletID}
          balance={isCurrent ? wallet.balance : undefined}
          onRefresh={reload}
        />
      </>
    ) : failed ? (
      <Failure retry={reload} />
    ) : (
      <>
        <View style={styles.head}>
          <HeadSkeleton />
        </View>
        <DaySkeleton />
      </>
    )}
  </View>
);

/**
 * `zIndex` keeps the shadow of the head above the list that follows it. `minHeight` stops the head
 * from collapsing when it holds only the error box.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  head: { ...Common.shadow, zIndex: 1, minHeight: 200, justifyContent: 'center', backgroundColor: Colors.light },
});
