/*
 * Offers a menu of ways to add a signature and passes the picture to `upload` as base64. The
 * gallery and the camera go through the picture picker, and the pad in a sheet gives a data URL
 * that is shortened first. `upload` belongs to the caller, so this component keeps no list of
 * signatures.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ActionSheet,
  Loading,
  Press,
  SignaturePad,
  Svg,
  TitledSheet,
  usePicturePicker,
  type SheetHandle,
} from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { showToast } from '@/core/toast';
import type { PickOptions } from '@/platform/picturepicker/types';
import { Colors } from '@/theme/colors';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { Signatures } from './useSignatures';

export const TILE = 55;

const GALLERY: PickOptions = { from: 'library', crop: { title: 'ویرایش عکس', shape: 'free' } };
const CAMERA: PickOptions = { from: 'camera', side: 'back', crop: { title: 'ویرایش امضا', shape: 'square' } };

/** The tile that adds a signature: from the gallery, from the camera, or drawn with a finger. */
export const AddSignature = ({ upload }: Pick<Signatures, 'upload'>) => {
  // A state and not a ref object, since the action sheet hands over its handle by calling
  // `getRef`.
  const [menu, setMenu] = useState<{ show(): void }>();
  const drawing = useRef<SheetHandle>(null);
  const { pickPngBase64 } = usePicturePicker();
  const closeDrawing = () => drawing.current?.dismiss();

  const pickFrom = async (source: PickOptions) => {
    const picture = await pickPngBase64(source);
    // Without a picture there is nothing to send, and no message is shown from here.
    if (picture) await upload(picture);
  };

  // The drawing stays on the pad until the bank has it.
  const [sendDrawing, isSending] = useLockedRequest(async (dataUrl: string) => {
    // The part up to the first comma is the data URL's header: "data:image/png;base64,AAAA" is
    // sent as "AAAA". Without a comma `indexOf` gives -1, so the whole text is sent. The sheet
    // closes only if `upload` returns something truthy, and otherwise the customer can send the
    // same drawing again.
    if (await upload(dataUrl.slice(dataUrl.indexOf(',') + 1))) closeDrawing();
  });

  // Options and functions match by index. The fourth option is the cancel button at index 3 and
  // has no function. In the sheet, scrolling and dragging by the content are off, because a finger
  // moving there has to draw.
  return (
    <>
      <Press aria-label="افزودن امضا" onPress={() => menu?.show()} style={styles.tile}>
        <Svg name="addFile" size={28} color={Colors.primary} />
      </Press>
      <ActionSheet
        title="انتخاب امضا"
        options={['انتخاب از گالری', 'گرفتن عکس با دوربین', 'امضا روی تلفن همراه', 'انصراف']}
        functions={[() => pickFrom(GALLERY), () => pickFrom(CAMERA), () => drawing.current?.present()]}
        cancelButtonIndex={3}
        destructiveButtonIndex={3}
        getRef={setMenu}
      />
      <TitledSheet
        ref={drawing}
        title="کشیدن امضا"
        snapPoints={['70%']}
        scrollable={false}
        enableContentPanningGesture={false}
        stays
        busy={isSending}
        backgroundColor={Colors.background}
      >
        <View style={styles.pad}>
          <SignaturePad
            onOK={sendDrawing}
            onEmpty={() => {
              showToast('خطا در ثبت امضا', 'امضا نمی تواند خالی باشد.');
              // An empty pad holds nothing worth keeping, so here the sheet closes although
              // nothing was uploaded.
              closeDrawing();
            }}
          />
          {isSending && <Loading />}
        </View>
      </TitledSheet>
    </>
  );
};

const styles = StyleSheet.create({
  tile: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND.small,
    backgroundColor: Colors.headerList,
  },
  pad: { flex: 1, padding: SPACE_AROUND.medium },
});
