import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { CustomImage, TakePic } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';
import { CapturePage } from './CapturePage';
import { PHOTO_QUESTION, useCapture, type CaptureStepProps } from './useCapture';

const GUIDE_SHAPE = 842 / 624;

/** In a smaller guide picture the card can't be recognised, so none is shown. */
const LOWEST_GUIDE = 32;

const GuidePhotos = ({ source, height }: { source: ImageSourcePropType; height: number }) =>
  height >= LOWEST_GUIDE && (
    <CustomImage source={source} height={height} width={height * GUIDE_SHAPE} style={styles.guide} />
  );

/** Photographs one side of the national card; `source` shows which. */
export const FrontCardPic = ({
  info,
  description,
  source,
  onPress,
}: CaptureStepProps & { source: ImageSourcePropType }) => {
  const { activeCamera, review, confirmation } = useCapture(PHOTO_QUESTION, onPress);
  return (
    <CapturePage info={info}>
      <TakePic
        activeCamera={activeCamera}
        description={description}
        customElement={(height) => <GuidePhotos source={source} height={height - 2 * SPACE_AROUND.xSmall} />}
        onPress={(_form, photo) => review(photo)}
      />
      {confirmation}
    </CapturePage>
  );
};

const styles = StyleSheet.create({
  guide: { alignSelf: 'center', marginTop: SPACE_AROUND.xSmall },
});
