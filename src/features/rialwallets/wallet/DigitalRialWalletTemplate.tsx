import { StyleSheet, View } from 'react-native';
import { GreenHeader, TourGuideAuxiliary, TourGuideElements } from '@/components';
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
  wallet?: Wallet;
  /** The last read has failed. A wallet that was read before stays in sight. */
  failed: boolean;
  reload: () => unknown;
  leave: () => void;
}

export const DigitalRialWalletTemplate = ({ wallet, failed, reload, leave }: Props) => (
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
          <RialWalletBalance wallet={wallet} isStale={failed} reload={reload} />
          <WalletActions wallet={wallet} reload={reload} leave={leave} />
        </View>
        <DigitalRialTransactionList walletID={wallet.walletID} balance={wallet.balance} onRefresh={reload} />
      </>
    ) : failed ? (
      <Failure retry={reload} />
    ) : (
      <View style={styles.head}>
        <WalletHeaderSkeleton />
        <WalletMenusSkeleton />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  head: { ...Common.shadow, zIndex: 1, minHeight: 200, justifyContent: 'center', backgroundColor: Colors.light },
});
