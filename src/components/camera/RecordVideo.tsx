import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { CircularProgress } from '@/components/chart/CircularProgress';
import { CustomText } from '@/components/text/CustomText';
import { generateVideoObj } from '@/core/util/uploads';
import type { FormFile } from '@/platform/files/types';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { CameraSurface } from './CameraSurface';
import { Shutter } from './Shutter';
import type { CameraHandle, CameraSide } from './types';
import { useRecording } from './useRecording';

interface Props {
  /**
   * Called with the form to send, the file in it, and the camera. If it returns something truthy, the ring that shows
   * the time left is filled again.
   */
  onPress: (form: FormData, file: FormFile, camera: CameraHandle | null) => unknown;
  type?: CameraSide;
  activeCamera?: boolean;
  description?: string;
  style?: StyleProp<ViewStyle>;
}

const TRACK = 15;

/** Films the customer's face for the identity check, in a ring that shows how much time is left. */
export const RecordVideo = ({ onPress, type = 'front', activeCamera = true, description, style }: Props) => {
  const camera = useRef<CameraHandle>(null);
  const [isReady, setReady] = useState(false);
  const widest = useWindowDimensions().width - 2 * SPACE_AROUND.large;
  const [room, setRoom] = useState(0);
  const size = Math.min(room, widest);
  const { isRecording, remaining, mayStop, failed, record, stop } = useRecording(camera, async (uri) => {
    const { file: form, videoObj } = await generateVideoObj(uri);
    return onPress(form, videoObj, camera.current);
  });
  const inner = size - 2 * TRACK;

  return (
    <View style={[styles.box, style]}>
      <View style={styles.preview} onLayout={({ nativeEvent }) => setRoom(Math.round(nativeEvent.layout.height))}>
        {size > 0 && (
          <CircularProgress
            size={size}
            width={5}
            backgroundWidth={TRACK}
            backgroundColor={Colors.light}
            tintColor={isRecording && !mayStop ? Colors.shadow : Colors.button}
            fill={remaining * 100}
          >
            {() => (
              <CameraSurface
                side={type}
                withSound
                active={activeCamera}
                onReadyChange={setReady}
                handle={camera}
                refusalText="برای ضبط ویدئو و احراز نیاز به دسترسی دوربین است."
                style={{ width: inner, height: inner, borderRadius: inner / 2 }}
              />
            )}
          </CircularProgress>
        )}
      </View>
      {failed ? (
        <CustomText
          textMessage="ضبط ویدئو کامل نشد. لطفا دوباره ضبط کنید."
          color={Colors.danger}
          fontSize={FontSize.xSmall}
        />
      ) : description ? (
        <CustomText {...SmallPrint} textMessage={description} />
      ) : null}
      <Shutter
        size={72}
        label={isRecording ? 'پایان ضبط' : 'شروع ضبط'}
        stops={isRecording}
        disabled={isRecording ? !mayStop : !isReady}
        onPress={() => (isRecording ? stop() : void record())}
      />
    </View>
  );
};

/** The same as `RecordVideo`, but with the back camera by default. */
export const CameraScreen = ({ type = 'back', ...props }: Props) => <RecordVideo type={type} {...props} />;

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', gap: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.medium },
  preview: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
