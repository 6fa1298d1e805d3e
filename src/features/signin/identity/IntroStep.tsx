/*
 * Shows the two parts of the check, the video and the card data, above a start button. The button
 * doesn't go on by itself: it hands `onPress` to the permission helper, along with a callback that
 * runs any `request` it receives at once, without a question of its own in between.
 */
import { StyleSheet, View } from 'react-native';
import { Button, StepBox } from '@/components';
import { getCameraAndMicrophonePermission } from '@/core/util/deviceRights';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';

/**
 * Shared by both boxes, so that their pictures are equally high.
 */
const PICTURE_HEIGHT = 51;

/** Explains the steps of the check. `onPress` is called once the camera and the microphone may be used. */
export const IntroStep = ({ onPress }: { onPress: () => void }) => (
  <>
    <View style={styles.steps}>
      <StepBox title="ضبط ویدئو از چهره متقاضی" source={Images.video} height={PICTURE_HEIGHT} />
      <StepBox
        stepNumber={2}
        title="تکمیل اطلاعات یا عکس از پشت کارت ملی"
        source={Images.cards}
        height={PICTURE_HEIGHT}
      />
    </View>
    <Button
      buttonLabel="شروع احراز هویت"
      onSubmit={() => getCameraAndMicrophonePermission((request) => void request(), onPress)}
    />
  </>
);

const styles = StyleSheet.create({
  steps: { flexGrow: 1, gap: SPACE_AROUND.large, paddingTop: SPACE_AROUND.medium },
});
