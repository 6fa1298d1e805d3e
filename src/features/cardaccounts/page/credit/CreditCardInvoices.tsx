import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Details,
  EmptyScreen,
  FlatList,
  GreenHeader,
  MyTransactions,
  TextButton,
  TitledSheet,
  type SheetHandle,
} from '@/components';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { Colors } from '@/theme/colors';
import { Images } from '@/theme/images';
import { CreditFigures } from './CreditFigures';
import { generateMoreDetails, generateTransactions, invoiceOf } from './invoiceRows';
import { SectionTitle } from './SectionTitle';

/** One period of a credit card. All its data comes with the route's parameters. */
export const CreditCardInvoices = ({ route }: ScreenProps<'creditCardInvoices'>) => {
  const { periodInvoices, title } = route.params;
  const invoice = invoiceOf(periodInvoices);
  const sections = useMemo(
    () => generateTransactions(periodInvoices.invoices?.[0]?.accountTransactions),
    [periodInvoices],
  );
  const details = useRef<SheetHandle>(null);

  return (
    <View style={styles.page}>
      <GreenHeader hasBack headerTitle={title} />
      <CreditFigures invoice={invoice}>
        <TextButton label="جزئیات بیشتر" hasIcon={false} onPress={() => details.current?.present()} />
      </CreditFigures>
      <FlatList.SectionList
        data={sections}
        renderSectionHeader={({ section }) => <SectionTitle title={section.title} />}
        renderItem={({ item }) => <MyTransactions item={item} hasHours={false} moneyLabel={false} />}
        stickySectionHeadersEnabled
        left={52}
        bounces={sections.length > 0}
        ListEmptyComponent={
          <EmptyScreen
            message="تراکشنی برای این دوره ثبت نشده است."
            source={Images.emptyList}
            width={150}
            height={150}
            hasLottie={false}
            style={styles.empty}
          />
        }
      />
      <TitledSheet ref={details} title="جزئیات دوره" snapPoints={['60%']}>
        <Details details={generateMoreDetails(invoice)} titleFlex={1} valueFlex={1} />
      </TitledSheet>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  empty: { marginTop: 60 },
});
