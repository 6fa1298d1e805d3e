import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { width } from '@/core/constants/device';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { CameraSurface } from './CameraSurface';
import { DOCUMENT_HEIGHT, DOCUMENT_WIDTH } from './documentPhoto';
import { Shutter } from './Shutter';
import type { CameraHandle, CameraSide } from './types';
import { usePhoto, type OnPhoto } from './usePhoto';

interface Props {
  /** Called after each shot. */
  onPress: OnPhoto;
  type?: CameraSide;
  /** False while the photo is shown for approval. */
  activeCamera?: boolean;
  description?: string;
  /** Shows the golden frame, which is as high as the guide picture under the camera. */
  hasRectangle?: boolean;
  /** Renders the guide picture in an area of this height, which is 0 until it has been measured. */
  customElement?: (height: number) => ReactNode;
  /** 0 while the camera's tab isn't shown, which switches the camera off. */
  index?: number;
  style?: StyleProp<ViewStyle>;
}

const IMAGE_WIDTH = width - 2 * SPACE_AROUND.medium;
// Shapes are widths divided by heights.
const PHOTO_SHAPE = DOCUMENT_WIDTH / DOCUMENT_HEIGHT;
const CARD_SHAPE = 1 / 0.66;
/** The golden frame is at most 90 % as wide as the camera's picture. */
const HIGHEST_FRAME = `${(90 * PHOTO_SHAPE) / CARD_SHAPE}%` as const;
/**
 * On a low screen the guide picture shrinks before the camera's picture does. The golden frame follows the guide's
 * height only down to this limit.
 */
const LOWEST_FRAME = 76;
const LOWEST_CAMERA = 170;

/** Photographs a document. */
export const TakePic = ({
  onPress,
  type = 'back',
  activeCamera = true,
  description,
  hasRectangle = true,
  customElement,
  index = 1,
  style,
}: Props) => {
  const camera = useRef<CameraHandle>(null);
  const [isReady, setReady] = useState(false);
  const [guideHeight, setGuideHeight] = useState(0);

  const shoot = usePhoto(camera, onPress);

  return (
    <View style={[styles.box, style]}>
      <View style={[styles.half, customElement && styles.overGuide]}>
        <CameraSurface
          side={type}
          active={activeCamera && index !== 0}
          onReadyChange={setReady}
          handle={camera}
          style={styles.picture}
        >
          {hasRectangle && guideHeight > 0 && (
            <View style={styles.middle}>
              <View style={[styles.frame, { height: guideHeight }]} />
            </View>
          )}
        </CameraSurface>
        {description ? <CustomText {...SmallPrint} textMessage={description} style={styles.description} /> : null}
      </View>
      <View style={customElement && styles.half}>
        {customElement && (
          <View style={styles.guide} onLayout={({ nativeEvent }) => setGuideHeight(nativeEvent.layout.height)}>
            {customElement(guideHeight)}
          </View>
        )}
        <View style={styles.shutter}>{isReady && <Shutter size={84} label="گرفتن عکس" onPress={shoot} />}</View>
      </View>
    </View>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center' },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center', width: '100%' },
  overGuide: { minHeight: LOWEST_CAMERA },
  // It has the photo's shape, so that the customer sees what the bank gets.
  picture: { flexShrink: 1, height: IMAGE_WIDTH / PHOTO_SHAPE, aspectRatio: PHOTO_SHAPE, borderRadius: ROUND.medium },
  middle: { ...StyleSheet.absoluteFill, ...centred },
  frame: {
    minHeight: LOWEST_FRAME,
    maxHeight: HIGHEST_FRAME,
    aspectRatio: CARD_SHAPE,
    borderWidth: 2,
    borderColor: Colors.gold,
    borderRadius: ROUND.medium,
  },
  description: { marginTop: SPACE_AROUND.xSmall },
  guide: { flex: 1, alignSelf: 'stretch' },
  shutter: { ...centred, height: 84 },
});
