import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { back } from '@/platform/back';
import { Colors } from '@/theme/colors';
import { Motion } from '@/theme/motion';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { focus } from './focus';
import { stack, type OpenSheet } from './stack';

interface Props {
  sheet: OpenSheet;
  /** Another sheet lies over it. */
  covered: boolean;
}

/** Draws a sheet with `waitingFor`: a veil that takes every touch, and a sign in its middle. */
export const Wait = ({ sheet: { key, closing, giveFocusBack, props }, covered }: Props) => {
  const [opacity] = useState(() => new Animated.Value(0));
  const sign = useRef<View>(null);

  // A sheet over it unmounts the veil, which stops the fade wherever it was.
  useEffect(() => {
    if (covered) return;
    focus.moveInto(sign.current);
    Animated.timing(opacity, { toValue: 1, ...Motion.fade }).start();
  }, [opacity, covered]);

  useEffect(() => giveFocusBack, [giveFocusBack]);

  // Not even a Back listener that the screen beneath subscribes meanwhile is asked.
  useEffect(() => (covered ? undefined : back.block()), [covered]);

  useEffect(() => {
    if (closing) stack.remove(key);
  }, [closing, key]);

  return (
    <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => true}>
      {!covered && (
        <Animated.View style={[styles.veil, { opacity }]}>
          <View
            ref={sign}
            role="progressbar"
            accessible
            aria-label={props.waitingFor}
            tabIndex={-1}
            style={styles.sign}
          >
            <ActivityIndicator aria-hidden size="large" color={Colors.primary} />
            <CustomText textMessage={props.waitingFor} textStyle={styles.words} />
          </View>
        </Animated.View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sign: {
    maxWidth: '80%',
    gap: SPACE_AROUND.medium,
    padding: SPACE_AROUND.large,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
    ...({ outlineStyle: 'none' } as object),
  },
  words: { textAlign: 'center' },
});
