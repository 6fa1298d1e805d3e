import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Bar, CustomImage, CustomText, MoneyUnit, Press } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { chooseImage } from '../kinds';
import type { Wallet } from '../types';

/** On a short screen the picture is smaller, which leaves more space for the transactions. */
const usePictureHeight = () => (useWindowDimensions().height < 720 ? 80 : 160);

export const amountColors = (state: Wallet['state']) =>
  state === 'BAN'
    ? { moneyColor: Colors.lightDark, unitColor: Colors.lightDark }
    : { moneyColor: Colors.primary, unitColor: Colors.dark };

interface Props {
  wallet: Wallet;
  isStale: boolean;
  reload: () => unknown;
}

export const RialWalletBalance = ({ wallet: { state, walletType, balance }, isStale, reload }: Props) => {
  const height = usePictureHeight();
  const picture = chooseImage(state, walletType);
  return (
    <View style={styles.block}>
      <View style={{ height }}>{picture && <CustomImage source={picture} width={height * 1.5} height={height} />}</View>
      <MoneyUnit money={balance} unit="ریال دیجیتال" moneyFontSize={FontSize.xxLarge} {...amountColors(state)} />
      {isStale && (
        <Press onPress={reload} wide>
          <CustomText textMessage="موجودی به‌روز نشد. تلاش مجدد" color={Colors.danger} fontSize={FontSize.xSmall} />
        </Press>
      )}
    </View>
  );
};

export const WalletHeaderSkeleton = () => {
  const height = usePictureHeight();
  return (
    <View style={[styles.block, styles.skeleton]}>
      <Bar width={height * 1.5} height={height} />
      <Bar width={160} height={22} />
    </View>
  );
};

export const WalletMenusSkeleton = () => (
  <View style={styles.menus}>
    {Array.from({ length: 5 }, (_, index) => (
      <Bar key={index} width={40} height={40} radius={20} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: SPACE_AROUND.medium },
  skeleton: { gap: SPACE_AROUND.small },
  menus: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: SPACE_AROUND.large },
});
