/*
 * Shows a notification in a sheet whose titles, height and button label come from the
 * notification's own data. Message draws the body, while the modal presents the sheet at each
 * opening and runs the related action when the button is pressed. Missing or unsuitable values are
 * replaced by defaults.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, CustomImage, CustomText, HtmlRenderer, TitledSheet } from '@/components';
import type { SheetHandle } from '@/components/sheet/types';
import { runRelatedAction, textIn } from '@/core/navigation/relatedAction';
import { fileAddress } from '@/core/net/address';
import { useAppSelector } from '@/core/statestore/store';
import type { Notification } from '@/platform/notifications/types';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { Opening } from '../SheetOnEvent';

type Data = Notification['data'];

/**
 * Reads a field from a value of unknown shape. Null needs its own check, because its typeof is
 * 'object' as well.
 */
const fieldIn = (record: unknown, field: string) =>
  typeof record === 'object' && record !== null ? textIn((record as Data)[field]) : '';

const PICTURE = 20;

const Message = ({ data }: { data: Data }) => {
  const fileToken = useAppSelector((state) => state.user.fileToken);
  const description = textIn(data.description);
  const picture = textIn(data.imageUrl);
  // Without a picture no address is built, and the image is left out.
  const uri = picture ? fileAddress('file', picture, fileToken) : undefined;
  // An HTML description takes the place of the title too. Otherwise the title is shown, followed
  // by the plain description or, if that is empty, by the body in `data.notification`.
  return (
    <View style={[Common.cardContainer, styles.card]}>
      {uri && <CustomImage source={{ uri }} width={PICTURE} height={PICTURE} />}
      <View style={styles.texts}>
        {data.textMimeType === 'text/html' && description ? (
          <HtmlRenderer body={description} />
        ) : (
          <>
            <CustomText role="heading" textMessage={textIn(data.title)} fontSize={FontSize.medium} />
            <CustomText
              {...SmallPrint}
              textMessage={description || fieldIn(data.notification, 'body')}
              color={Colors.lightDark}
              textStyle={styles.description}
            />
          </>
        )}
      </View>
    </View>
  );
};

/** A message that the bank wants to be read at once, over whatever screen is open. */
export default function NotificationModal({ opening }: { opening: Opening<Data> }) {
  const data = opening.payload;
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.dismiss();
  // Depends on the opening, so a further message presents the sheet again even if this component
  // has stayed mounted.
  useEffect(() => sheet.current?.present(), [opening]);

  const open = async () => {
    const { internalUrl, externalUrl, internalPage } = data;
    // The sheet stays open if the action doesn't report success, so the button can be pressed
    // again.
    if (await runRelatedAction({ internalUrl, externalUrl, internalPage })) close();
  };

  // The height is used only if it is a percentage: '62.5%' passes, while '300' or an empty text
  // gives '50%'.
  return (
    <TitledSheet
      ref={sheet}
      title={textIn(data.modalTitle)}
      subtitle={textIn(data.modalSubtitle)}
      snapPoints={[/^\d+(\.\d+)?%$/.test(textIn(data.height)) ? textIn(data.height) : '50%']}
      backgroundColor={Colors.background}
      footer={<Button buttonLabel={fieldIn(data.data, 'button') || 'انجام شد'} onSubmit={open} />}
    >
      <Message data={data} />
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: SPACE_AROUND.medium, paddingVertical: SPACE_AROUND.medium },
  texts: { flex: 1, gap: SPACE_AROUND.small },
  description: { lineHeight: 20 },
});
