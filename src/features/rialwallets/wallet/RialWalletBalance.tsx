/*
 * Draws the picture and balance at the top of a wallet's page, and the skeletons that take their
 * place during loading. The picture and its skeleton share `usePictureHeight`, so the content
 * doesn't jump when the wallet arrives. The menu's skeleton is sized separately, by the font size
 * in the settings.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Bar, BarLine, CustomImage, CustomText, MoneyUnit, Press } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { chooseImage } from '../kinds';
import type { Wallet } from '../types';

/** On a short screen the picture is smaller, which leaves more space for the transactions. */
const usePictureHeight = () => (useWindowDimensions().height < 720 ? 80 : 160);

/**
 * Only a banned wallet is greyed out. Any other state, including a missing one, gets the normal
 * colours.
 */
export const amountColors = (state: Wallet['state']) =>
  state === 'BAN'
    ? { moneyColor: Colors.lightDark, unitColor: Colors.lightDark }
    : { moneyColor: Colors.primary, unitColor: Colors.dark };

interface Props {
  wallet: Wallet;
  /**
   * True if the last reload failed while this balance was still at hand. The balance stays
   * visible, with a line below it that loads again when pressed.
   */
  isStale: boolean;
  reload: () => unknown;
}

export const RialWalletBalance = ({ wallet: { state, walletType, balance }, isStale, reload }: Props) => {
  // On a screen 700 high the picture is 120 by 80; from 720 upwards it is 240 by 160.
  const height = usePictureHeight();
  // There may be no picture for a wallet. The surrounding view has a fixed height, so the balance
  // keeps its place.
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

/**
 * Repeats the picture's size, including the width of 1.5 times the height.
 */
export const WalletHeaderSkeleton = () => {
  const height = usePictureHeight();
  return (
    <View style={styles.block}>
      <Bar width={height * 1.5} height={height} />
      <BarLine start={[160, FontSize.xxLarge]} />
    </View>
  );
};

/**
 * The names serve only as React keys. The lengths of the two arrays set the grid: two rows of four
 * circles.
 */
const ROWS = ['upper', 'lower'];
const ACTIONS = ['first', 'second', 'third', 'fourth'];

export const WalletMenusSkeleton = () => {
  // Text grows with this setting, so the row does too: 60 high at a ratio of 1 and 76 at 1.5. The
  // circles stay 32 high.
  const ratio = useAppSelector((state) => state.settings.fontSizeRatio);
  // An icon and two lines of text.
  const height = 28 + 32 * ratio;
  return (
    <View style={styles.menus}>
      {ROWS.map((row) => (
        <View key={row} style={[styles.menu, { height }]}>
          {ACTIONS.map((action) => (
            <Bar key={action} width={32} height={32} radius={16} />
          ))}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: SPACE_AROUND.medium },
  menus: { padding: SPACE_AROUND.xSmall },
  menu: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
});
