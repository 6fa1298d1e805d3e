import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CustomText,
  DEPOSIT_LOOKS,
  EditButton,
  EmptyWidgets,
  ErrorWidgetContainer,
  MyDeposit,
  MyDepositSkeleton,
  Press,
} from '@/components';
import type { Deposit } from '@/core/types/deposit';
import { hapticFeedback } from '@/core/util/device';
import { Common } from '@/theme/common';
import { SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface Props {
  /** Undefined until they are loaded. */
  deposits?: readonly Deposit[];
  loading: boolean;
  failed: boolean;
  /** How many are being loaded. */
  expected: number;
  /** How many the customer has, if that is known. */
  total?: number;
  /** The widget's title. */
  title?: string;
  onRetry: () => void;
  onPress: (accountNumber: string) => void;
  onLongPress: (accountNumber: string) => void;
  onAllPress: () => void;
  onEditPress: () => void;
}

/** While the deposits are loaded again, the old ones stay visible. */
export const DepositCard = memo(function DepositCard(props: Props) {
  const { deposits, loading, failed, expected, total, title, ...on } = props;
  const canChoose = total === undefined || total > 1;
  return (
    <View style={[Common.cardContainer, styles.card]}>
      {!deposits &&
        loading &&
        Array.from({ length: expected }, (_, index) => (
          <Fragment key={index}>
            {index > 0 && <View style={[Common.divider, styles.divider]} />}
            <MyDepositSkeleton />
          </Fragment>
        ))}
      {!deposits && !loading && failed && (
        <ErrorWidgetContainer text={title} getData={on.onRetry} style={[Common.noShadow, styles.flat]} />
      )}
      {deposits?.length === 0 && (
        <EmptyWidgets
          imageSource={Images.emptyDeposit}
          emptyMessage="سپرده‌ای برای نمایش وجود ندارد."
          style={[Common.noShadow, styles.flat]}
        />
      )}
      {deposits?.map((deposit, index) => (
        <Fragment key={deposit.id}>
          {index > 0 && <View style={[Common.divider, styles.divider]} />}
          <MyDeposit
            {...DEPOSIT_LOOKS.favourite}
            item={deposit}
            onDepositPress={on.onPress}
            onLongPress={(accountNumber) => {
              hapticFeedback();
              on.onLongPress(accountNumber);
            }}
          />
        </Fragment>
      ))}
      <View style={[Common.rowDirection, styles.footer]}>
        {deposits?.length ? (
          <Press onPress={on.onAllPress} wide>
            <CustomText {...SmallPrint} textMessage={total && total > 1 ? `همه‌ی ${total} سپرده` : 'همه‌ی سپرده‌ها'} />
          </Press>
        ) : (
          <View />
        )}
        {deposits && canChoose && (
          <EditButton isButton onPress={on.onEditPress} accessibilityLabel="انتخاب سپرده‌های خانه" />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  // The rows have their own space at the end.
  card: { paddingEnd: 0 },
  divider: { marginVertical: INNER_CARD_SPACE.medium, marginEnd: INNER_CARD_SPACE.large },
  flat: { padding: 0, marginEnd: INNER_CARD_SPACE.large, borderRadius: 0, backgroundColor: 'transparent' },
  footer: { minHeight: 20, marginTop: INNER_CARD_SPACE.small, marginEnd: INNER_CARD_SPACE.large },
});
