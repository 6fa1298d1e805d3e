import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomImage, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { ROUND } from '@/theme/sizes';
import { subtypeOf, type FileEntry } from './entries';
import { useFileAddress } from './useFileAddress';

const SIDE = 50;
const ICONS = [
  ['xl', 'Excel'],
  ['doc', 'Word'],
  ['pdf', 'PdfFile'],
] as const;

export const Thumbnail = ({ entry: { uploadData, name, uri: local, type } }: { entry: FileEntry }) => {
  const uri = useFileAddress(uploadData?.id) ?? local;
  const [unreadable, setUnreadable] = useState<string>();
  const kind = (uploadData ? subtypeOf(uploadData.mimeType) : name?.split('.').at(-1))?.toLowerCase();
  const icon = ICONS.find(([beginning]) => kind?.startsWith(beginning))?.[1];
  if (icon) return <Svg name={icon} size={SIDE} />;
  // A video isn't passed to the image component, which would download the whole file and then fail to show it.
  const isFilm = (uploadData?.mimeType ?? type)?.startsWith('video/');
  return (
    <View style={styles.frame}>
      {uri && uri !== unreadable && !isFilm ? (
        <CustomImage
          source={{ uri }}
          width="100%"
          height="100%"
          resizeMode="cover"
          onError={() => setUnreadable(uri)}
        />
      ) : (
        <Svg name={isFilm ? 'Play' : 'addFile'} size={24} color={Colors.lightDark} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 0.5,
    borderColor: Colors.shadow,
    borderRadius: ROUND.small,
    backgroundColor: Colors.light,
  },
});
