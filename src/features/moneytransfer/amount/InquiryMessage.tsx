import { useCallback, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ActionHeader,
  CustomText,
  GeneralInfoBox,
  HtmlRenderer,
  Loading,
  NewModalSheet,
  type SheetHandle,
} from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { TransferApi } from '../api';
import type { TransferMessage } from '../types';
import { MESSAGES_CONFIG } from './messages';

export type Inquiry = Parameters<typeof TransferApi.getFundTransferConfig>[0];

interface Props {
  message: TransferMessage;
  /** Describes the transfer to the bank. Each new inquiry loads the bank's text for it. */
  inquiry?: Inquiry;
  sheet: RefObject<SheetHandle | null>;
  onSave: () => void;
}

const { messageShowMode, messageContentType } = MESSAGES_CONFIG;

/**
 * The bank's notice about this transfer, in the page or in a sheet. The page shows the general text of `message` until
 * the text for this inquiry is loaded, and the sheet only if that fails.
 */
export const InquiryMessage = ({ message, inquiry, sheet, onSave }: Props) => {
  const { data: wording, loading } = useLoad(
    useCallback(async () => inquiry && (await TransferApi.getFundTransferConfig(inquiry)).data, [inquiry]),
  );
  const { contentType, body } = wording?.contentType ? wording : message;

  const box = (
    <GeneralInfoBox icon="Error2" infoColor={Colors.gold} scale={0.9} style={styles.box}>
      {!!message.title && <CustomText role="heading" textMessage={message.title} style={styles.title} />}
      {contentType === messageContentType.HTML && <HtmlRenderer body={body} fontSize={FontSize.xSmall} />}
      {contentType === messageContentType.PLAIN && <CustomText textMessage={body} thin />}
    </GeneralInfoBox>
  );
  if (message.showMode === messageShowMode.IN_PAGE) return box;

  const close = () => sheet.current?.dismiss();
  const goOn = () => {
    close();
    onSave();
  };

  return (
    <NewModalSheet
      ref={sheet}
      snapPoints={['70%']}
      indicator={false}
      scrollable
      accessibilityLabel={message.title}
      headerComponent={<ActionHeader save saveLabel="ادامه" onSave={goOn} onCancel={close} />}
    >
      <View style={styles.sheet}>{loading ? <Loading /> : box}</View>
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  // Leaves space for the badge, which overlaps the upper edge of the box.
  box: { marginTop: SPACE_AROUND.large, marginBottom: 0 },
  title: { alignSelf: 'center', marginBottom: SPACE_AROUND.xSmall },
  sheet: { minHeight: 240, padding: SPACE_AROUND.medium },
});
