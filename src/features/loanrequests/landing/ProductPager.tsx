import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Bar, Button, CustomText, ErrorWidgetContainer, Pager, type PagerHandle, Pagination, Svg } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { BpmsApi } from '../api';
import type { LoanProduct, ProductInfo } from '../requestTypes';
import { Retry } from '../Retry';

const getProducts = async () => recordsIn((await BpmsApi.getLoansInquiries({ productType: 'LOAN' })).data);

const ProductCard = ({ product, onPress }: { product?: LoanProduct; onPress?: () => void }) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <Svg name="AddLoanColor" size={32} />
      {product ? (
        <View style={styles.texts}>
          <CustomText role="heading" textMessage={product.title ?? ''} />
          <CustomText {...SmallPrint} textMessage={product.description ?? ''} color={Colors.lightDark} />
        </View>
      ) : (
        <View style={styles.bars}>
          <Bar width={150} height={20} />
          <Bar width={50} height={20} />
        </View>
      )}
    </View>
    <Button buttonLabel="ثبت درخواست" disabled={!product?.enabled} onSubmit={onPress} noShadow />
  </View>
);

/** The loans that can be requested, one at a time. */
export const ProductPager = ({ onSubmitButton }: { onSubmitButton: (info: ProductInfo) => void }) => {
  const { data: products = [], loading, failed, reload } = useLoad(getProducts);
  const [position] = useState(() => new Animated.Value(0));
  const [pager, setPager] = useState<PagerHandle>();
  const [page, setPage] = useState(0);

  if (products.length === 0) {
    if (loading)
      return (
        <View style={styles.waiting}>
          <ProductCard />
        </View>
      );
    if (failed) return <ErrorWidgetContainer missing="فهرست تسهیلات" getData={reload} style={styles.failure} />;
    return (
      <View style={styles.card}>
        <Retry message="در حال حاضر تسهیلاتی برای درخواست وجود ندارد." onPress={reload} />
      </View>
    );
  }
  return (
    <View>
      <Pager position={position} getRef={setPager} onPageSelected={setPage}>
        {products.map((product, index) => (
          // Pages that are off the screen are inert. Otherwise the Tab key would reach their buttons.
          <View
            key={product.id}
            collapsable={false}
            aria-hidden={index !== page}
            {...{ inert: index !== page }}
            style={styles.page}
          >
            <ProductCard
              product={product}
              onPress={() => onSubmitButton({ ...product.config?.info, id: product.id })}
            />
          </View>
        ))}
      </Pager>
      <Pagination
        numberOfSlides={products.length}
        position={position}
        dotColor={Colors.lightDark}
        onPress={(index) => pager?.setPage(index)}
        style={styles.dots}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  // The height of the dots, so that the requests below don't move when the products come.
  waiting: { paddingBottom: 44 },
  failure: { margin: SPACE_AROUND.medium, marginBottom: 0 },
  card: {
    ...Common.shadow,
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: SPACE_AROUND.medium,
    margin: SPACE_AROUND.medium,
    padding: INNER_CARD_SPACE.large,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.medium },
  texts: { flex: 1 },
  bars: { gap: INNER_CARD_SPACE.xxSmall },
  dots: { alignSelf: 'center' },
});
