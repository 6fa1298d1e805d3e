import { StyleSheet, View } from 'react-native';
import { Button, CustomText, DashDivider, FormContainer, Modal, Press, Svg } from '@/components';
import { useElapsed } from '@/core/hooks/useElapsed';
import { copyToClipBoardWithRawValue } from '@/core/util/clipboard';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  sayadId: string;
  onConfirm: () => void;
  onReject: () => void;
}

/** The dialog waits until the page has taken the place of the camera. */
const DELAY_MS = 300;
const HEADING = 'اسکن چک صیادی از طریق دوربین';

/** Asks the customer to compare the scanned number with the one printed on the cheque. */
export const ScanConfirm = ({ sayadId, onConfirm, onReject }: Props) => {
  const isShown = useElapsed(DELAY_MS);

  const content = (
    <FormContainer style={styles.box}>
      <View style={styles.head}>
        <Press
          aria-label={`کپی شماره صیادی ${sayadId}`}
          onPress={() => copyToClipBoardWithRawValue(sayadId, 'شماره صیادی کپی شد.')}
          style={styles.number}
        >
          <CustomText
            textMessage={sayadId}
            fontFamily={IranSans.medium}
            fontSize={FontSize.xLarge}
            numberOfLines={2}
            style={styles.digits}
          />
          <Svg name="Copy" size={20} color={Colors.lightDark} />
        </Press>
        <CustomText textMessage="شماره صیادی چک" color={Colors.lightDark} fontSize={FontSize.xSmall} />
      </View>
      <DashDivider />
      <CustomText role="heading" textMessage={HEADING} />
      <CustomText
        {...SmallPrint}
        textMessage="اسکن چک شما با موفقیت انجام شد. در صورتی که شماره صیادی درج شده با شماره ثبت شده روی چک شما همخوانی دارد گزینه تایید را بزنید و در غیر این صورت گزینه بستن را کلیک کرده و مجددا امتحان کنید."
      />
      <View style={styles.buttons}>
        <Button buttonLabel="تایید" onSubmit={onConfirm} wrapperStyle={styles.button} />
        <Button type="SECONDARY" buttonLabel="بستن" onSubmit={onReject} wrapperStyle={styles.button} />
      </View>
    </FormContainer>
  );

  return (
    <Modal
      modalVisible={isShown}
      content={content}
      accessibilityLabel={HEADING}
      animationType="slide"
      blurEffect
      onRequestClose={onReject}
    />
  );
};

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', margin: SPACE_AROUND.medium, gap: SPACE_AROUND.medium },
  head: { alignItems: 'center' },
  number: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xSmall, maxWidth: '100%' },
  digits: { flexShrink: 1 },
  buttons: { flexDirection: 'row', gap: SPACE_AROUND.xSmall },
  button: { flex: 1 },
});
