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
  /** Another sheet lies over this layer. */
  covered: boolean;
}

/** Renders a sheet that has `waitingFor`: a layer that blocks all touches, with a loading message in its middle. */
export const Wait = ({ sheet: { key, closing, giveFocusBack, props }, covered }: Props) => {
  const [opacity] = useState(() => new Animated.Value(0));
  const sign = useRef<View>(null);

  // A sheet that opens above this layer unmounts the message, which stops its animation halfway. So the animation
  // starts again when that sheet has closed.
  useEffect(() => {
    if (covered) return;
    focus.moveInto(sign.current);
    Animated.timing(opacity, { toValue: 1, ...Motion.fade }).start();
  }, [opacity, covered]);

  useEffect(() => giveFocusBack, [giveFocusBack]);

  // Blocks Back completely, even for listeners that the screen beneath adds meanwhile.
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
            <CustomText textMessage={props.waitingFor} centred />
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
});
