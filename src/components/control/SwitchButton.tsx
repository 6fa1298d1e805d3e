/*
 * Draws a switch whose value belongs to the parent: a press only calls setIsEnabled with the
 * opposite value, and the thumb moves once the parent passes that value back as isEnabled. The
 * track's colour changes at once with the render, while the thumb slides to its new place through
 * an animated value.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { Motion } from '@/theme/motion';
import { DISABLE_OPACITY, SPACE_AROUND } from '@/theme/sizes';

interface Props {
  isEnabled?: boolean;
  /**
   * Without it the press handler is undefined and the switch only shows its value.
   */
  setIsEnabled?: (value: boolean) => void;
  disabled?: boolean;
  description?: string;
  /** What a screen reader says if the switch has no text of its own. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The track's height follows from these: 20 + 2 * 2 = 24.
 */
const EDGE = 2;
const THUMB = 20;
const TRACK = 44;

/** A switch. A press on its text toggles it too. */
export const SwitchButton = ({
  isEnabled = false,
  setIsEnabled,
  disabled,
  description,
  accessibilityLabel = description,
  style,
}: Props) => {
  // Distance from the track's start edge: 44 - 20 - 2 = 22 when on, 2 when off, so the gap is the
  // same at both ends.
  const place = isEnabled ? TRACK - THUMB - EDGE : EDGE;
  // Created once, already at the right place, so the thumb doesn't slide in on mount.
  const [start] = useState(() => new Animated.Value(place));
  // The native driver can't animate layout properties such as `start`. The flag comes after the
  // spread so that Motion.fade can't override it.
  useEffect(() => {
    Animated.timing(start, { toValue: place, ...Motion.fade, useNativeDriver: false }).start();
  }, [start, place]);

  return (
    <Press
      role="switch"
      aria-checked={isEnabled}
      aria-label={accessibilityLabel}
      disabled={disabled}
      onPress={setIsEnabled && (() => setIsEnabled(!isEnabled))}
      style={[styles.row, disabled && styles.disabled, style]}
    >
      <Animated.View style={[styles.track, { backgroundColor: isEnabled ? Colors.button : Colors.shadow }]}>
        <Animated.View style={[styles.thumb, { start }]} />
      </Animated.View>
      {description ? <CustomText {...SmallPrint} textMessage={description} style={styles.words} /> : null}
    </Press>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: SPACE_AROUND.small },
  disabled: { opacity: DISABLE_OPACITY },
  track: { width: TRACK, height: THUMB + 2 * EDGE, borderRadius: THUMB },
  thumb: {
    position: 'absolute',
    top: EDGE,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: Colors.light,
  },
  words: { flexShrink: 1 },
});
