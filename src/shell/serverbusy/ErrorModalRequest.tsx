/*
 * Shows a bottom sheet with the refusal's description, a button and, if the bank gave a time, a
 * countdown. The sheet is driven through a ref: each new opening presents it, and both the button
 * and the end of the countdown dismiss it through the same function.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, CustomImage, CustomText, NewModalSheet, Timer } from '@/components';
import type { SheetHandle } from '@/components/sheet/types';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import type { Opening } from '../SheetOnEvent';
import type { Refusal } from './readRefusal';

/** Says that the bank is busy, and until when. It closes when the time is up. */
export default function ErrorModalRequest({ opening }: { opening: Opening<Refusal> }) {
  const { description, remaining } = opening.payload;
  const sheet = useRef<SheetHandle>(null);
  // The handle is read when the call is made, not when the component renders, because the ref is
  // still empty during the first render. Without a sheet the call does nothing.
  const close = () => sheet.current?.dismiss();
  // Depends on the whole opening and not on its texts, so that a second refusal with the same
  // description and time still presents the sheet again.
  useEffect(() => sheet.current?.present(), [opening]);

  // With `remaining` at 0 no timer is rendered, so nothing closes the sheet by itself and it stays
  // until the customer closes it.
  return (
    <NewModalSheet
      accessibilityLabel="بانک در دسترس نیست"
      ref={sheet}
      snapPoints={['70%']}
      index={0}
      indicator={false}
      backHandler={false}
      enablePanDownToClose={false}
      // The button is for customers with a keyboard or a screen reader, who can't close the sheet by a tap beside it.
      footerButtons={<Button buttonLabel="متوجه شدم" onSubmit={close} wrapperStyle={styles.button} />}
    >
      <View style={styles.content}>
        <CustomImage source={Images.underConstruction} width="60%" height="60%" style={styles.picture} />
        <CustomText textMessage={description} fontSize={FontSize.medium} textStyle={styles.description} />
        {remaining > 0 && (
          <Timer
            secondsRemaining={remaining}
            start={opening.number}
            getCurrentTime={(seconds) => seconds === 0 && close()}
            tryAgain={false}
            hasIcon={false}
            counterStyle={styles.time}
          />
        )}
      </View>
    </NewModalSheet>
  );
}

/**
 * The picture may shrink, so that a long description and the countdown keep their room.
 */
const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE_AROUND.medium,
    padding: SPACE_AROUND.medium,
  },
  picture: { flexShrink: 1 },
  description: { textAlign: 'center', lineHeight: 26 },
  time: { fontSize: FontSize.xLarge, lineHeight: 32, color: Colors.lightDark },
  button: { padding: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.large },
});
