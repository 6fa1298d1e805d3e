import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Loading, TourGuideAuxiliary, TransferLayout } from '@/components';
import { ROUTE_NAMES, type RouteParams } from '@/core/navigation/routeNames';
import { recordsIn } from '@/core/util/records';
import { SPACE_AROUND } from '@/theme/sizes';
import { outcomeOf, pastOutcomeOf } from '../outcome';
import { changeSourceFormat } from '../receipt/parties';
import { useReceiptPdf } from '../receipt/sharing';
import { Tags } from '../tags/Tags';
import type { TransactionDetail, TransactionDetailsParams } from '../types';
import { DescriptionCard, DetailsCard } from './Cards';
import { getDetails } from './getDetails';
import { configMethods } from './menus';
import { Summary } from './Summary';
import { useRepeat } from './useRepeat';

interface Props {
  params: TransactionDetailsParams;
  record: TransactionDetail;
}

/** A transaction that has been loaded. One made in the app has the bank's menu, any other a button to its receipt. */
export const TransactionPage = ({ params, record }: Props) => {
  const { isTavoro = false, status: rowStatus, title, balance } = params;
  const navigation = useNavigation<NavigationProp<RouteParams>>();
  // The row is older than the record: a payment whose fate was unknown may have been settled since.
  const status = outcomeOf(record.status) ? record.status : rowStatus || record.status;
  const [getPdf, downloading] = useReceiptPdf(record);
  const [repeatTransfer, isRepeating] = useRepeat(record);

  // Not core's `navigate`: it would return to a payment's receipt further down, and Back from there to its form.
  const showReceipt = () =>
    navigation.navigate(ROUTE_NAMES.receipt, {
      status: 'SUCCESSFUL',
      // A receipt takes a status that the app doesn't know for a success.
      transferDetails: { ...record, status: pastOutcomeOf(status) },
      backMethod: true,
      isTavoro,
      source: record.source ? changeSourceFormat(record.source) : undefined,
      destination: record.destination,
      amount: record.pureAmount,
      pureType: record.pureType,
      type: record.pureType,
    });

  const menus = configMethods(isTavoro ? record.transactionDetailActionType : [], {
    VIEW_RECEIPT: showReceipt,
    REPEAT_TRANSACTION: repeatTransfer,
    RECEIVE_PDF: record.receiptPdfUrl ? getPdf : undefined,
  });

  const tags = Boolean(rowStatus) && status === 'SUCCESS' && record.id !== undefined && (
    <Tags
      referenceKey={record.id}
      tags={recordsIn(record.tags)}
      readTags={async () => recordsIn((await getDetails(params))?.tags)}
    />
  );

  return (
    <View style={styles.page}>
      <TransferLayout
        hasBack
        headerTitle={title}
        header={<Summary record={record} status={status} menus={menus} />}
        hasButton={!isTavoro}
        buttonLabel="مشاهده رسید"
        onPress={showReceipt}
      >
        <TourGuideAuxiliary />
        <View style={styles.cards}>
          <DetailsCard record={record} balance={balance} />
          <DescriptionCard record={record} tags={tags} />
        </View>
      </TransferLayout>
      {(downloading || isRepeating) && <Loading />}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  cards: { padding: SPACE_AROUND.medium, gap: SPACE_AROUND.medium },
});
