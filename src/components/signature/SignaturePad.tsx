/*
 * Turns touches into strokes, draws them as SVG paths and hands over a picture of them on
 * confirmation. The pan responder keeps the line of each finger that is down under its touch
 * identifier, and passes every change on to the `strokes` state, which is what gets rendered. Both
 * hold the same array for a line, and by that identity a move finds the line to replace. Clearing
 * empties only the state.
 */
import { memo, useRef, useState } from 'react';
import { PanResponder, StyleSheet, View, type NativeTouchEvent, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/components/button/Button';
import { still } from '@/components/press/still';
import { Path, Svg } from '@/platform/svg';
import { Colors } from '@/theme/colors';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { pictureOf } from './picture';
import { PEN_WIDTH, strokePath, type Stroke } from './strokes';

interface Props {
  /** Called with the signature as the data URL of a PNG. */
  onOK: (picture: string) => unknown;
  onEmpty?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * `memo` compares strokes by identity, so while a finger moves, only its own line computes its
 * path again.
 */
const Line = memo(({ stroke }: { stroke: Stroke }) => (
  <Path
    d={strokePath(stroke)}
    fill="none"
    stroke={Colors.dark}
    strokeWidth={PEN_WIDTH}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
));

/** A white area in which the customer signs with a finger. */
export const SignaturePad = ({ onOK, onEmpty, style }: Props) => {
  const pad = useRef<View>(null);
  const [strokes, setStrokes] = useState<readonly Stroke[]>([]);

  // Created once, so `lines` and `padId` outlive renders. The handlers would see only the first
  // render's `strokes`, so they change the state through updater functions.
  const [pen] = useState(() => {
    // Each finger draws a line of its own. Otherwise lines would join the finger to a hand that rests on the pad.
    const lines = new Map<string, Stroke>();
    let padId: string | undefined;
    const pointOf = ({ locationX: x, locationY: y }: NativeTouchEvent) => ({ x, y });

    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // The page or sheet around the pad must not scroll while the customer is signing.
      onPanResponderTerminationRequest: () => false,
      // The grant comes before the first start, which needs `padId` for its comparison.
      onPanResponderGrant: ({ nativeEvent }) => (padId = nativeEvent.target),
      onPanResponderStart: ({ nativeEvent }) => {
        for (const touch of nativeEvent.changedTouches) {
          // While the pad is the responder, fingers that land on other views are reported too,
          // with positions relative to those views.
          if (touch.target !== padId) continue;
          const line = [pointOf(touch)];
          lines.set(touch.identifier, line);
          setStrokes((before) => [...before, line]);
        }
      },
      onPanResponderMove: ({ nativeEvent }) => {
        for (const touch of nativeEvent.changedTouches) {
          const line = lines.get(touch.identifier);
          if (!line) continue;
          // A copy, not a push: the old array must stay as it is to be found in the state, and the
          // new one makes `Line` render.
          const longer = [...line, pointOf(touch)];
          lines.set(touch.identifier, longer);
          setStrokes((before) => before.map((stroke) => (stroke === line ? longer : stroke)));
        }
      },
      onPanResponderEnd: ({ nativeEvent }) => {
        for (const { identifier } of nativeEvent.changedTouches) lines.delete(identifier);
      },
    });
  });

  const deliver = async () => {
    // Without strokes `onOK` isn't called, so its receiver never gets a blank picture.
    if (strokes.length === 0) return onEmpty?.();
    return onOK(await pictureOf(pad, strokes));
  };

  return (
    <View style={[styles.box, style]}>
      <View style={styles.frame}>
        <View
          ref={pad}
          collapsable={false}
          role="img"
          aria-label="محل امضا"
          style={[styles.pad, still]}
          {...pen.panHandlers}
        >
          <View pointerEvents="none" style={StyleSheet.absoluteFill}>
            <Svg width="100%" height="100%">
              {strokes.map((stroke, i) => (
                <Line key={i} stroke={stroke} />
              ))}
            </Svg>
          </View>
        </View>
      </View>
      <View style={styles.buttons}>
        <Button buttonLabel="تایید" onSubmit={deliver} wrapperStyle={styles.confirm} />
        <Button
          type="SECONDARY"
          icon="Delete"
          iconSize={26}
          iconColor={Colors.danger}
          background="rgba(244, 79, 90, 0.15)"
          underlayColor="rgba(244, 79, 90, 0.25)"
          accessibilityLabel="پاک کردن امضا"
          onSubmit={() => setStrokes([])}
          wrapperStyle={styles.clear}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1, gap: SPACE_AROUND.medium },
  frame: { flex: 1, borderRadius: ROUND.medium, overflow: 'hidden' },
  pad: { flex: 1, backgroundColor: 'rgba(255, 255, 255, 1)' },
  buttons: { flexDirection: 'row', gap: SPACE_AROUND.medium },
  confirm: { flex: 1 },
  clear: { width: 60 },
});
