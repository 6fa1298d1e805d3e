import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { FormContainer, TextButton, VIDEO_RULES, VideoRules, type SheetHandle } from '@/components';
import { showToast } from '@/core/toast';
import { getCameraAndMicrophonePermission } from '@/core/util/deviceRights';
import { GuideSheet } from '../wizard/GuideSheet';
import { StepPage } from '../wizard/StepPage';

const FIRST_RULES = VIDEO_RULES.slice(0, 3);

const tellWhatIsMissing = () => showToast('دسترسی لازم است', 'برای ضبط ویدئو، دسترسی دوربین و میکروفون را فعال کنید.');

/** The rules of the video. `onPress` is called once the camera and the microphone may be used. */
export const PreVideoStep = ({ onPress }: { onPress: () => void }) => {
  const allRules = useRef<SheetHandle>(null);
  const goOn = () => getCameraAndMicrophonePermission((request) => void request(), onPress, tellWhatIsMissing);
  return (
    <StepPage buttonLabel="مرحله بعد" onPress={goOn}>
      <FormContainer>
        <VideoRules rules={FIRST_RULES} />
        <TextButton label="بیشتر" hasIcon={false} onPress={() => allRules.current?.present()} style={styles.more} />
      </FormContainer>
      <GuideSheet sheet={allRules} title="قوانین ضبط ویدئو">
        <VideoRules />
      </GuideSheet>
    </StepPage>
  );
};

const styles = StyleSheet.create({
  more: { alignSelf: 'flex-end' },
});
