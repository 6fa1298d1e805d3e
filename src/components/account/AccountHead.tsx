/*
 * Stacks the parts at the top of an account's page: a picture, the balance, the IBAN and the
 * action bar. `loading` swaps the last three for placeholders, while the picture stays. The swap
 * unmounts `AccountBalance`, so after loading it starts with its first balance again.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BalanceSkeleton, MenusSkeleton, ShabaSkeleton } from '@/components/rows/HeaderSkeletons';
import { CustomText } from '@/components/text/CustomText';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import { TourGuideElements } from '@/components/tour/TourGuideElements';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { AccountBalance, type BalanceEntry } from './AccountBalance';

interface Props {
  /** Shows placeholders for the balance, the IBAN and the action bar. */
  loading?: boolean;
  /** Shown above the balance: the picture of a bank card. */
  picture?: ReactNode;
  /**
   * Left out, it counts as an empty list, for which `AccountBalance` draws nothing.
   */
  balances?: readonly BalanceEntry[];
  /**
   * Handed on to the balance, so it can't be reached while the placeholders are shown.
   */
  onBalanceLongPress?: () => void;
  /**
   * The IBAN, shown as it is given, from left to right. Its row is left out if this is missing or
   * empty.
   */
  shaba?: string;
  /** The action bar. */
  children?: ReactNode;
}

/** The white block under `AccountBar`. The statement scrolls beneath it. */
export const AccountHead = ({ loading, picture, balances = [], onBalanceLongPress, shaba, children }: Props) => (
  <View style={[Common.shadow, styles.head]}>
    {picture}
    {loading ? (
      <>
        <BalanceSkeleton />
        <View style={styles.inset}>
          <ShabaSkeleton />
        </View>
        <MenusSkeleton />
      </>
    ) : (
      <>
        <AccountBalance balances={balances} onLongPress={onBalanceLongPress} />
        {!!shaba && (
          <View style={[Common.rowDirection, styles.inset, styles.shaba]}>
            <CustomText {...SmallPrint} textMessage="شماره شبا" />
            <CustomText
              textMessage={shaba}
              fontFamily={IranSans.medium}
              fontSize={FontSize.xSmall}
              writingDirection="ltr"
            />
          </View>
        )}
        <TourGuideAuxiliaryStep elementName={TourGuideElements.depositDetails.horizontalMenu}>
          {children}
        </TourGuideAuxiliaryStep>
      </>
    )}
  </View>
);

/**
 * `zIndex` keeps the block and its shadow above the statement. `head` has no padding at its sides:
 * `inset` indents the IBAN, and the action bar can reach both edges.
 */
const styles = StyleSheet.create({
  head: { zIndex: 1, gap: SPACE_AROUND.small, paddingTop: SPACE_AROUND.medium, backgroundColor: Colors.light },
  inset: { paddingHorizontal: SPACE_AROUND.large },
  shaba: { flexWrap: 'wrap' },
});
