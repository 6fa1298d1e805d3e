/*
 * Draws a circle that holds a picture from the server or, without an id, an icon on a coloured
 * ground. The caller gives only the id: the address is built here from it, the file token in the
 * store and the size to ask for.
 */
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { fileAddress } from '@/core/net/address';
import { useAppSelector } from '@/core/statestore/store';
import type { Id } from '@/core/types/common';
import { Colors } from '@/theme/colors';

interface Props {
  avatarId?: Id | null;
  size: number;
  /** The size asked of the server, in pixels. */
  originSize?: number;
  /**
   * Like `fillSvg`, `color` and `backgroundColor`, this has no effect once there is an `avatarId`.
   */
  svgSize?: number;
  fillSvg?: boolean;
  color?: string;
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** A person's round picture; without one, an icon of a face. */
export const Avatar = ({
  avatarId,
  size,
  originSize = 100,
  svgSize = 16,
  fillSvg = false,
  color = Colors.shadow,
  backgroundColor = Colors.background,
  borderColor = 'transparent',
  borderWidth = 0,
  style,
}: Props) => {
  const fileToken = useAppSelector((state) => state.user.fileToken);
  // The border lies inside the size: 64 with a border of 2 leaves 60 for the contents, and the
  // radius is 32.
  const circle = { width: size, height: size, borderRadius: size / 2, borderColor, borderWidth };
  const uri = avatarId
    ? fileAddress('avatar', avatarId, fileToken, { width: originSize, height: originSize })
    : undefined;
  return (
    <View style={style}>
      {avatarId ? (
        <View style={[styles.circle, circle]}>
          {uri && <Image source={{ uri }} resizeMode="cover" style={styles.picture} />}
        </View>
      ) : (
        <View style={[styles.circle, circle, { backgroundColor }]}>
          <Svg name={fillSvg ? 'ProfileFill' : 'Profile'} size={svgSize} fill={color} />
        </View>
      )}
    </View>
  );
};

/**
 * `overflow: 'hidden'` cuts the square picture to the round edge.
 */
const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
