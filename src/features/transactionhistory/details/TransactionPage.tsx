import { StyleSheet, View } from 'react-native';
import { Loading, TourGuideAuxiliary, TransferLayout } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { recordsIn } from '@/core/util/records';
import { SPACE_AROUND } from '@/theme/sizes';
import { changeSourceFormat } from '../receipt/parties';
import { useReceiptPdf } from '../receipt/sharing';
import { Tags } from '../tags/Tags';
import type { TransactionDetail, TransactionDetailsParams } from '../types';
import { DescriptionCard, DetailsCard } from './Cards';
import { configMethods } from './menus';
import { Summary } from './Summary';
import { useRepeat } from './useRepeat';

interface Props {
  params: TransactionDetailsParams;
  record: TransactionDetail;
}

/** A transaction that has been loaded. One made in the app has the bank's menu, any other a button to its receipt. */
export const TransactionPage = ({ params: { isTavoro = false, status, title, balance }, record }: Props) => {
  const [getPdf, downloading] = useReceiptPdf(record);
  const [repeatTransfer, isRepeating] = useRepeat(record);

  const showReceipt = () =>
    navigate(ROUTE_NAMES.receipt, {
      status: 'SUCCESSFUL',
      // A record without a status would be shown as done, whatever its row has said.
      transferDetails: { ...record, status: record.status || status },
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

  const tags = status === 'SUCCESS' && record.id !== undefined && (
    <Tags referenceKey={record.id} tags={recordsIn(record.tags)} />
  );

  return (
    <View style={styles.page}>
      <TransferLayout
        hasBack
        headerTitle={title}
        header={<Summary record={record} status={status || record.status} menus={menus} />}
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
