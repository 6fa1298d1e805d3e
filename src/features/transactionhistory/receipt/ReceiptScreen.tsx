import { useRef } from 'react';
import type { View } from 'react-native';
import { TourGuideAuxiliary, TransferLayout, type SheetHandle } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { useNoWayBack } from '@/core/hooks/useNoWayBack';
import { replace } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { showToast } from '@/core/toast';
import { viewCapture } from '@/platform/viewcapture';
import { Common } from '@/theme/common';
import { configReceipt } from './configReceipt';
import { getContactType } from './parties';
import { ReceiptCard } from './ReceiptCard';
import { ShareSheet } from './ShareSheet';
import { shareToFiles } from './sharing';
import { useGoToHome } from './useGoToHome';
import { withExpiry } from './withExpiry';

/** The last screen of every transfer and payment. */
export function ReceiptScreen({ route: { params }, navigation }: ScreenProps<'receipt'>) {
  const config = configReceipt(params);
  const card = useRef<View>(null);
  const sheet = useRef<SheetHandle>(null);
  const goToHome = useGoToHome();
  useNoWayBack();

  const [sendPic, isCapturing] = useLockedRequest(async () => {
    if (!card.current) return;
    try {
      const picture = await viewCapture.picture(card.current);
      // Otherwise the system's share sheet could open over another screen, or over the lock.
      if (card.current && session.isOpen()) await shareToFiles(picture);
    } catch (error) {
      showToast('خطا', 'تصویر رسید ساخته نشد. لطفا دوباره تلاش کنید.');
      throw error;
    }
  });

  const [repeatTransfer, isRepeating] = useLockedRequest(async () => {
    const { amount, destination, transferType, pureType } = params;
    if (!amount || !destination || !params.source) return;
    const source = await withExpiry(params.source);
    if (!navigation.isFocused() || !sheet.current?.isOpen()) return;
    sheet.current.dismiss();
    replace(ROUTE_NAMES.finalCheck, {
      amount,
      source,
      destination: { ...destination, contactType: getContactType(pureType || destination.contactType) },
      transferType,
      pureType,
    });
  });

  return (
    <TransferLayout
      header
      headerContent={false}
      headerStyle={Common.noShadow}
      headerTitle={config.title}
      hasBack={params.backMethod}
      screen="receipt"
      onPress={goToHome}
      onShare={() => sheet.current?.present()}
    >
      <TourGuideAuxiliary />
      <ReceiptCard ref={card} params={params} config={config} />
      <ShareSheet
        ref={sheet}
        record={params.transferDetails}
        config={config}
        sendPic={sendPic}
        repeatTransfer={repeatTransfer}
        isBusy={isCapturing || isRepeating}
      />
    </TransferLayout>
  );
}
