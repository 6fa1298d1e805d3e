import { DetailModalSheet, TitledSheet, TourGuideAuxiliary, TourGuideElements, type SheetRef } from '@/components';
import type { ReceiptRecord } from '@/core/types/receipt';
import { RECEIPT_COPY_ACTIONS, RECEIPT_OTHER_ACTIONS, RECEIPT_SECONDARY_ACTIONS } from './actions';
import type { ReceiptConfig } from './configReceipt';
import { shareToLink, useReceiptPdf } from './sharing';

interface Props {
  ref: SheetRef;
  record: ReceiptRecord;
  config: ReceiptConfig;
  sendPic: () => void;
  repeatTransfer: () => void;
  /** True while the picture or the repeated transfer is being prepared. */
  isBusy: boolean;
}

const SNAP_POINTS = ['45%', '70%'];
const { tourKey } = TourGuideElements.transferReceipt.moreOptionsModal;

/** The menu of a receipt. */
export const ShareSheet = ({ ref, record, config, sendPic, repeatTransfer, isBusy }: Props) => {
  const [sendPdf, downloading] = useReceiptPdf(record);
  const sendLink = () => shareToLink(record);
  const handlers = [sendPic, config.hasPdf && sendPdf, Boolean(record.receiptAsText) && sendLink] as const;

  const others = RECEIPT_OTHER_ACTIONS.flatMap((action) => {
    const method = handlers[action.actionIndex];
    return method ? [{ ...action, method }] : [];
  });
  const repeats = config.canRepeat ? RECEIPT_SECONDARY_ACTIONS : [];

  return (
    <TitledSheet
      ref={ref}
      title={(!config.isDigitalRial && record.originKey) || 'اشتراک‌گذاری'}
      subtitle={config.title}
      snapPoints={SNAP_POINTS}
      index={others.length + repeats.length > 2 ? 1 : 0}
      contentContainerStyle={{ padding: 0 }}
    >
      <TourGuideAuxiliary tourKey={tourKey} />
      <DetailModalSheet
        copyActions={RECEIPT_COPY_ACTIONS}
        secondaryActoins={repeats.map((action) => ({ ...action, method: repeatTransfer }))}
        otherActoins={others}
        originKey={record.originKey}
        description={record.receiptAsText}
        loading={downloading || isBusy}
        loadingDescription={downloading ? 'در حال دانلود...' : undefined}
        tourKey={tourKey}
      />
    </TitledSheet>
  );
};
