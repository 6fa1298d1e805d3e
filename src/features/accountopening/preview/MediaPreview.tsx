import { Image, StyleSheet, View } from 'react-native';
import { CustomText, VideoComponent } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { MediaItem } from '../types';

interface Props {
  item: MediaItem;
  description?: string;
  /** A picture's size. */
  cameraProps?: { width: number | '100%'; height: number };
}

/** An uncropped picture, or a video in a round player. */
export const MediaPreview = ({
  item: { uri, type },
  description,
  cameraProps = { width: '100%', height: 300 },
}: Props) => (
  <View style={styles.box}>
    {description ? <CustomText textMessage={description} fontSize={FontSize.medium} centred /> : null}
    {type.startsWith('video/') ? (
      <VideoComponent uri={uri} videoStyle={styles.video} />
    ) : (
      <Image source={{ uri }} resizeMode="contain" aria-hidden style={[styles.picture, cameraProps]} />
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: SPACE_AROUND.medium },
  picture: { borderRadius: ROUND.medium, backgroundColor: Colors.background },
  video: { width: 200, height: 200, borderRadius: 100, backgroundColor: Colors.shadow },
});
