/*
 * Shows the signatures from `useSignatures` as a row of thumbnails, beside a tile for adding one.
 * List, choice and uploads belong to the caller, who passes the hook's whole result, so the page
 * that submits reads the same `signSerial` that is marked here. Only the previewed signature is
 * local: a press on a thumbnail stores it and opens the sheet, and there either the button or the
 * enlarged sample hands its serial to `choose`.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ButtonSheet, CustomText, Label, Loading, Press, SidewaysScroll, Svg, type SheetHandle } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { Signature } from '../types';
import { AddSignature, TILE } from './AddSignature';
import { SignatureImage } from './SignatureImage';
import type { Signatures } from './useSignatures';

/** The customer's signatures in a row. A press opens a preview, in which one is chosen. More can be added. */
export const SignatureStrip = ({ signatures }: { signatures: Signatures }) => {
  const { list, signSerial, choose, upload, isUploading, loading, failed, reload } = signatures;
  const preview = useRef<SheetHandle>(null);
  // Undefined until the first press on a thumbnail, hence the `previewed` checks below. Closing
  // the sheet doesn't clear it.
  const [previewed, setPreviewed] = useState<Signature>();

  const onSignSelect = (signature: Signature) => {
    setPreviewed(signature);
    preview.current?.present();
  };

  // Changes only the choice held by `useSignatures`. Nothing goes to the bank until the page's own
  // button is pressed.
  const selectSign = () => {
    if (previewed) choose(previewed.signSerial);
    preview.current?.dismiss();
  };

  return (
    <View>
      <Label label="امضاهای منتخب کاربر" />
      <View style={styles.strip}>
        <AddSignature upload={upload} />
        {isUploading && <ActivityIndicator aria-label="در حال ثبت امضا" color={Colors.primary} />}
        <SidewaysScroll contentContainerStyle={styles.row} keyboardShouldPersistTaps="handled">
          {list.map((signature, index) => {
            // While nothing has been chosen, `signSerial` is that of the bank's first signature.
            // With 7 and 9 stored, 7 is marked at once, and 9 takes the mark after `choose(9)`.
            const isChosen = signature.signSerial === signSerial;
            // The label counts from 1 and says in words what the tick and the border show only to
            // the eye. The image is 6 smaller than its tile, which leaves 3 on each side, 1 of
            // them for the border.
            return (
              <Press
                key={signature.signSerial}
                aria-label={`امضای ${index + 1}${isChosen ? '، انتخاب شده' : ''}`}
                onPress={() => onSignSelect(signature)}
                style={[styles.thumbnail, isChosen && styles.chosen]}
              >
                <SignatureImage signature={signature} size={TILE - 6} />
                {isChosen && <Svg name="TicksquareRound" size={18} color={Colors.primary} style={styles.tick} />}
              </Press>
            );
          })}
        </SidewaysScroll>
        {failed && (
          <Press onPress={() => void reload()} wide aria-label="تلاش مجدد، فهرست امضاها" style={styles.retry}>
            <Svg name="Refresh" width={16} height={18} stroke={Colors.lightDark} />
            <CustomText textMessage="تلاش مجدد" color={Colors.lightDark} fontSize={FontSize.xxSmall} />
          </Press>
        )}
        {loading && <Loading backgroundColor="transparent" />}
      </View>
      <ButtonSheet
        sheet={preview}
        title="نمونه امضا"
        height={420}
        buttonLabel="انتخاب به عنوان پیش فرض"
        onButtonPress={selectSign}
      >
        {previewed && (
          <Press onPress={selectSign} aria-label="انتخاب این امضا" style={styles.sample}>
            <SignatureImage signature={previewed} size={150} />
          </Press>
        )}
      </ButtonSheet>
    </View>
  );
};

/**
 * A thumbnail has its border whether chosen or not, so that choosing changes the colour and not
 * the size. The tick is placed absolutely, so it doesn't push the picture aside.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE_AROUND.xSmall,
    padding: SPACE_AROUND.xSmall,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.shadow,
    borderRadius: ROUND.medium,
  },
  row: { gap: SPACE_AROUND.xSmall },
  thumbnail: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.shadow,
    borderRadius: ROUND.small,
    backgroundColor: Colors.light,
  },
  chosen: { borderColor: Colors.primary },
  tick: { position: 'absolute', top: 1, start: 1 },
  retry: { alignItems: 'center' },
  sample: {
    alignSelf: 'center',
    padding: SPACE_AROUND.xSmall,
    borderWidth: 1,
    borderColor: Colors.shadow,
    borderRadius: ROUND.medium,
  },
});
