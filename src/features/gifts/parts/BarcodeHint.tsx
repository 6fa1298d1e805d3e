import { useRef, type Ref } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { CustomImage, CustomText, Phrase, TitledSheet, type SheetHandle } from '@/components';
import { Colors } from '@/theme/colors';
import { SmallPrint, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { GIFT_STATUS } from '../constants';
import type { Gift } from '../types';

const BareCodeModal = ({ ref, qrcode }: { ref: Ref<SheetHandle>; qrcode?: string | null }) => {
  const { width, height } = useWindowDimensions();
  // The whole code has to fit into the sheet: a code that is only partly visible can't be scanned.
  const side = Math.min(width - 2 * SPACE_AROUND.xLarge, height / 2);
  return (
    <TitledSheet
      ref={ref}
      snapPoints={['80%']}
      title="بارکد هدیه دیجیتال"
      subtitle="بارکد را به گیرنده نمایش دهید تا آن را اسکن و هدیه را دریافت کند."
    >
      {qrcode ? (
        <CustomImage source={{ uri: `data:image/png;base64,${qrcode}` }} width={side} height={side} style={styles.qr} />
      ) : null}
    </TitledSheet>
  );
};

/** Tells the sender how to pass on a gift that hasn't been received yet. `children` is the sentence before the link. */
export const BarcodeHint = ({ gift, children }: { gift: Gift; children: string }) => {
  const sheet = useRef<SheetHandle>(null);
  if (gift.status !== GIFT_STATUS.PENDING) return null;
  return (
    <>
      <CustomText {...SmallPrint} centred>
        {children}
        <Phrase onPress={() => sheet.current?.present()} style={styles.link}>
          {' اسکن بارکد '}
        </Phrase>
        کلیک کنید تا نمایش داده شود.
      </CustomText>
      <BareCodeModal ref={sheet} qrcode={gift.qrActivationCode?.data} />
    </>
  );
};

const styles = StyleSheet.create({
  link: { color: Colors.secondary, fontFamily: VazirFont.medium },
  qr: { margin: 'auto' },
});
