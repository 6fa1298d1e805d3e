import { useRef, useState } from 'react';
import {
  Animated,
  PanResponder,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type NativeTouchEvent,
  type PanResponderGestureState,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { still } from '@/components/press/still';
import { useDesktopZoom } from './useDesktopZoom';
import { moved, scaled, WHOLE, type Size, type Zoom } from './zoom';

interface Props {
  /** The picture's address. */
  imageUri: string;
  style?: StyleProp<ViewStyle>;
  /** What the picture shows, for screen readers. */
  accessibilityLabel?: string;
}

/** The second tap of a double tap comes within this time. */
const DOUBLE_TAP_MS = 300;
const TAP_REACH = 10;
const TAP_SCALE = 2.5;

/**
 * The picture's position and size during a gesture. Like all positions in `zoom.ts`, it is measured from the centre of
 * the box.
 */
class Picture {
  readonly scale = new Animated.Value(1);
  readonly x = new Animated.Value(0);
  readonly y = new Animated.Value(0);
  box: Size = { width: 0, height: 0 };
  private zoom: Zoom = WHOLE;

  private set(zoom: Zoom) {
    this.zoom = zoom;
    this.scale.setValue(zoom.scale);
    this.x.setValue(zoom.x);
    this.y.setValue(zoom.y);
  }
  resize(box: Size) {
    this.box = box;
    this.move(0, 0);
  }
  move(x: number, y: number) {
    this.set(moved(this.zoom, { x, y }, this.box));
  }
  grow(factor: number, about = { x: 0, y: 0 }) {
    this.set(scaled(this.zoom, factor, about, this.box));
  }
  /** Zooms in and out in turn, for a double tap. */
  toggle(about: { x: number; y: number }) {
    this.grow(this.zoom.scale > 1 ? 0 : TAP_SCALE, about);
  }
}

/** The centre of the touching fingers and the distance between them. */
function handOf(touches: readonly NativeTouchEvent[]) {
  const [a, b = a] = touches;
  if (!a || !b) return undefined;
  return {
    fingers: touches.length,
    x: (a.locationX + b.locationX) / 2,
    y: (a.locationY + b.locationY) / 2,
    apart: Math.hypot(a.locationX - b.locationX, a.locationY - b.locationY),
  };
}

function followFingers(picture: Picture) {
  let hand: ReturnType<typeof handOf>;
  let isTap = false;
  let lastTap = 0;

  const fromMiddle = (x: number, y: number) => ({
    x: x - picture.box.width / 2,
    y: y - picture.box.height / 2,
  });
  const follow = ({ nativeEvent }: GestureResponderEvent, { dx, dy }: PanResponderGestureState) => {
    const before = hand;
    hand = handOf(nativeEvent.touches);
    // A pinch is no tap, though the centre of its fingers hardly moves. Nor is a drag that returns to its start.
    if (nativeEvent.touches.length > 1 || Math.hypot(dx, dy) > TAP_REACH) isTap = false;
    // When a finger is added or lifted, the centre of the fingers changes. That must not move the picture.
    if (!hand || before?.fingers !== hand.fingers) return;
    picture.move(hand.x - before.x, hand.y - before.y);
    if (hand.fingers > 1 && before.apart > 0) picture.grow(hand.apart / before.apart, fromMiddle(hand.x, hand.y));
  };

  return PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: () => (isTap = true),
    onPanResponderStart: follow,
    onPanResponderMove: follow,
    onPanResponderEnd: follow,
    onPanResponderRelease: ({ nativeEvent: { locationX, locationY } }) => {
      if (!isTap) return;
      const isSecond = Date.now() - lastTap < DOUBLE_TAP_MS;
      lastTap = isSecond ? 0 : Date.now();
      if (isSecond) picture.toggle(fromMiddle(locationX, locationY));
    },
  });
}

/** A picture that can be zoomed with two fingers or a double tap, and moved with one finger. */
export const PinchableBox = ({ imageUri, style, accessibilityLabel }: Props) => {
  const frame = useRef<View>(null);
  const [picture] = useState(() => new Picture());
  const [fingers] = useState(() => followFingers(picture));
  useDesktopZoom(frame, { scale: (factor, about) => picture.grow(factor, about), move: (x, y) => picture.move(x, y) });

  return (
    <View
      ref={frame}
      tabIndex={0}
      role="img"
      aria-label={accessibilityLabel}
      onLayout={({ nativeEvent }) => picture.resize(nativeEvent.layout)}
      style={[styles.frame, still, style]}
      {...fingers.panHandlers}
    >
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <Animated.Image
          source={{ uri: imageUri }}
          resizeMode="contain"
          style={[
            styles.picture,
            { transform: [{ translateX: picture.x }, { translateY: picture.y }, { scale: picture.scale }] },
          ]}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
