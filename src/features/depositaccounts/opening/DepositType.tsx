/*
 * Loads the deposit products from the bank, narrows them to the sub-types in the route's
 * parameters, and lists them. Pressing a product converts it with `depositDataOf` and opens the
 * form for a new deposit with the result. Below the list stands one of three things at most: the
 * loading sign, the error with a retry, or the message for an empty list.
 */
import { StyleSheet, View } from 'react-native';
import {
  CustomText,
  EmptyScreen,
  ErrorWidgetContainer,
  GeneralInfoBox,
  Loading,
  PaymentLayout,
  Press,
  ServerIcon,
  Svg,
} from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { recordsIn } from '@/core/util/records';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { DepositsApi } from '../api';
import type { DepositProduct } from '../types';
import { depositDataOf, describeProduct, filterDeposits } from './products';

const LONGEST_TITLE = 29;
const NOTHING_TO_SHOW = 'در حال حاضر سپرده‌ای برای نمایش وجود ندارد.';

/**
 * Defined outside the component, so every render hands `useLoad` the same function.
 */
const loadProducts = async () => recordsIn((await DepositsApi.getaccountOpening()).data);

/**
 * An SVG icon is passed whole and keeps its own colours, while for another type just its `data` is
 * passed, with the primary colour. A product without an icon takes the second way with undefined.
 */
const Product = ({ product }: { product: DepositProduct }) => {
  const { icon, title } = product;
  // The form gets converted data, in which the amount, title, rate and rules already have their
  // defaults.
  return (
    <Press
      onPress={() => navigate(ROUTE_NAMES.newDeposit, { depositData: depositDataOf(product) })}
      style={[Common.shadow, styles.product]}
    >
      <View style={styles.circle}>
        {icon?.mimeType === 'image/svg+xml' ? (
          <ServerIcon value={icon} size={26} />
        ) : (
          <ServerIcon value={icon?.data} size={26} color={Colors.primary} />
        )}
      </View>
      <View style={styles.texts}>
        <CustomText textMessage={haveEllipsizeEffect(title, LONGEST_TITLE)} color={Colors.primary} />
        <CustomText {...SmallPrint} textMessage={describeProduct(product)} />
      </View>
      <Svg name="ArrowLeft" size={16} color={Colors.lightDark} />
    </Press>
  );
};

/** The types of deposit that can be opened: all, or only those in the route's parameters. */
export const DepositType = ({ route: { params } }: ScreenProps<'depositTypes'>) => {
  // The list is drawn whatever `loading` and `failed` say, so products that are present stay above
  // the loading sign or the error.
  const { data = [], loading, failed, reload } = useLoad(loadProducts);
  const subType = params?.subType ?? [];
  // The empty screen depends on this filtered list: if the bank sends sub-types a and b and the
  // route wants c, the customer sees that there is nothing to show.
  const products = filterDeposits(data, subType);

  return (
    <PaymentLayout title="افتتاح سپرده" hasBack contentStyle={styles.page}>
      {subType.length > 0 && (
        <GeneralInfoBox
          scale={0.8}
          fontSize={FontSize.xSmall}
          message={params?.messageInfo ?? 'برای صدور میروو کارت باید سپرده‌های زیر رو داشته باشید.'}
          style={styles.info}
        />
      )}
      {products.map((product) => (
        <Product key={product.id} product={product} />
      ))}
      {loading ? (
        <Loading />
      ) : failed ? (
        <ErrorWidgetContainer missing="فهرست سپرده‌ها" getData={() => void reload()} />
      ) : (
        products.length === 0 && <EmptyScreen message={NOTHING_TO_SHOW} source={Images.emptyList} hasLottie={false} />
      )}
    </PaymentLayout>
  );
};

/**
 * The radius of 24 is half of the 48 in width and height, which makes the icon's background round.
 * `flex: 1` on the texts pushes the arrow to the end of the row.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: SPACE_AROUND.medium },
  info: { marginBottom: 0 },
  product: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE_AROUND.small,
    padding: SPACE_AROUND.medium,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
  },
  circle: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: Colors.headerList,
  },
  texts: { flex: 1 },
});
