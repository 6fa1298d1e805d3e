import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { Colors } from '@/theme/colors';
import { Player } from './Player';

interface Props {
  uri: string | undefined;
  /** The style of the box around the player. */
  style?: StyleProp<ViewStyle>;
  /** The style of the player itself: its size and shape. */
  videoStyle?: StyleProp<ViewStyle>;
}

/** Plays a video once when it is shown, then again at each press. */
export const VideoComponent = ({ uri, style, videoStyle }: Props) => {
  const [playing, setPlaying] = useState(true);
  if (!uri) return null;
  return (
    <View style={[styles.box, style]}>
      <View style={[styles.surface, videoStyle]}>
        <Player
          key={uri}
          uri={uri}
          playing={playing}
          onRest={() => setPlaying(false)}
          style={StyleSheet.absoluteFill}
        />
        {!playing && (
          <Press onPress={() => setPlaying(true)} aria-label="پخش ویدئو" style={styles.play}>
            <Svg name="Play" size={64} color={Colors.light} style={styles.icon} />
          </Press>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  surface: { overflow: 'hidden' },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  icon: { opacity: 0.7 },
});
