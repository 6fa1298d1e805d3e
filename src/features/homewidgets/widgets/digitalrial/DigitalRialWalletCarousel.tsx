import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { EditButton, IsAllowed, Press, type SheetHandle } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { getMoney } from '@/core/util/money';
import { recordsIn } from '@/core/util/records';
import { chooseImage, walletKind } from '@/features/rialwallets';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { Slide, TileCarousel } from '../../tile/Tile';
import { TileNumber, TileText } from '../../tile/TileText';
import { WALLET_PERMISSIONS, WalletSheet } from './WalletSheet';

export interface WalletSummary {
  walletID?: string | null;
  walletType?: string | null;
  state?: string | null;
  balance?: number | null;
  shopName?: string | null;
  terminalNumber?: string | null;
}

const UNIT_WIDTH = 56;

const Wallet = ({ wallet }: { wallet: WalletSummary }) => {
  const { walletID, walletType, state, balance, shopName, terminalNumber } = wallet;
  const picture = chooseImage(state, walletType);
  const goToWallet = () => {
    if (walletID) navigate(ROUTE_NAMES.digitalRialWallet, { walletID });
    generatingAnalyticEvent(eventNames.widgetRialDigital);
  };
  return (
    <Slide onPress={goToWallet} style={styles.wallet}>
      <TileText
        textMessage={shopName || terminalNumber || ''}
        color={Colors.lightDark}
        fontSize={FontSize.xxSmall}
        style={styles.name}
      />
      <View {...(state === 'BAN' && { role: 'img', 'aria-label': 'غیرفعال' })} style={styles.place}>
        {picture && <Image source={picture} resizeMode="contain" style={styles.picture} />}
      </View>
      {balance !== null && balance !== undefined && (
        <View style={styles.balance}>
          <TileNumber text={getMoney(balance)} beside={UNIT_WIDTH} />
          <TileText
            textMessage="ریال دیجیتال"
            color={Colors.lightDark}
            thin
            fontSize={FontSize.xxSmall}
            customFontSizeRatio={1}
          />
        </View>
      )}
      <TileText textMessage={walletKind(walletType).desc} color={Colors.lightDark} thin />
    </Slide>
  );
};

export const DigitalRialWalletCarousel = ({ data }: { data: WalletSummary[] }) => {
  const sheet = useRef<SheetHandle>(null);
  return (
    <View>
      <TileCarousel items={recordsIn(data)} renderItem={(wallet) => <Wallet wallet={wallet} />} />
      <IsAllowed mustHave={WALLET_PERMISSIONS} some>
        <Press onPress={() => sheet.current?.present()} aria-label="گزینه‌های کیف پول" style={styles.dots}>
          <EditButton />
        </Press>
        <WalletSheet sheet={sheet} />
      </IsAllowed>
    </View>
  );
};

const styles = StyleSheet.create({
  wallet: { paddingTop: INNER_CARD_SPACE.xSmall, paddingBottom: INNER_CARD_SPACE.xLarge },
  name: { alignSelf: 'stretch', alignItems: 'flex-end', minHeight: 16, paddingHorizontal: INNER_CARD_SPACE.large },
  place: { flex: 1, alignSelf: 'stretch' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  balance: { flexDirection: 'row', alignItems: 'baseline', gap: INNER_CARD_SPACE.xxxSmall },
  dots: { position: 'absolute', bottom: 0, end: 0, padding: INNER_CARD_SPACE.large, paddingTop: 26, paddingBottom: 14 },
});
