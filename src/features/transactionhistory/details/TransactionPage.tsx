import { StyleSheet, View } from 'react-native';
import { Loading, TourGuideAuxiliary, TransferLayout } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { outcomeOf, pastOutcomeOf } from '@/core/util/outcome';
import { recordsIn } from '@/core/util/records';
import { SPACE_AROUND } from '@/theme/sizes';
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

/**
 * The page of a transaction that has been loaded. For one that was made in the app it has the actions that the bank
 * offers, for any other a button that opens the receipt.
 */
export const TransactionPage = ({ params, record }: Props) => {
  const { isTavoro = false, status: rowStatus, title, balance } = params;
  // The status of the list's row may be outdated: an unknown payment may have been completed since.
  const status = outcomeOf(record.status) ? record.status : rowStatus || record.status;
  const [getPdf, downloading] = useReceiptPdf(record);
  const [repeatTransfer, isRepeating] = useRepeat(record);

  const showReceipt = () =>
    navigate(ROUTE_NAMES.receipt, {
      status: 'SUCCESSFUL',
      // The receipt shows a status that it doesn't know as a success, so it gets one that it knows.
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

  const tags = Boolean(rowStatus) && pastOutcomeOf(status) === 'SUCCESS' && record.id !== undefined && (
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
