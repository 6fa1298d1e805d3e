/*
 * Draws one wallet as a pressable card: its picture, state, kind, balance and address, and the
 * shop's name if it has one. The texts and the picture come from the lookups in kinds, so an
 * unknown type or state still renders. Pressing it opens the wallet's page with the walletID
 * alone, not the whole record.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, DashDivider, MoneyUnit } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { chooseImage, walletKind, walletState } from '../kinds';
import { PictureCard } from '../PictureCard';
import type { Wallet } from '../types';

const Caption = ({ text }: { text: string }) => (
  <CustomText {...SmallPrint} textMessage={text} color={Colors.lightDark} />
);

/**
 * The state's label is trimmed because the one for BAN begins with a space. The double negation
 * before the shop's block turns an empty or missing name into false, which React Native can skip.
 */
export const WalletCard = ({ wallet: { walletID, walletType, state, balance, shopName } }: { wallet: Wallet }) => (
  <PictureCard
    picture={chooseImage(state, walletType)}
    width={160}
    height={108}
    onPress={() => navigate(ROUTE_NAMES.digitalRialWallet, { walletID })}
  >
    <View>
      <Caption text={walletState(state).label.trim()} />
      <View style={styles.row}>
        <CustomText textMessage={walletKind(walletType).text} />
        <MoneyUnit money={balance} moneyFontSize={FontSize.large} />
      </View>
    </View>
    <DashDivider />
    <View style={styles.row}>
      <View>
        <Caption text="آدرس کیف پول" />
        <CustomText textMessage={walletID} fontFamily={IranSans.medium} />
      </View>
      {!!shopName && (
        <View style={styles.shop}>
          <Caption text="نام فروشگاه" />
          <CustomText textMessage={shopName} />
        </View>
      )}
    </View>
  </PictureCard>
);

/**
 * The shop's column may shrink, so a long name gives way to the wallet's address.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: SPACE_AROUND.medium },
  shop: { flexShrink: 1, alignItems: 'flex-end' },
});
