import { cloneElement, isValidElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View, type RefreshControlProps, type ViewStyle } from 'react-native';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { Motion } from '@/theme/motion';
import { SPACE_AROUND } from '@/theme/sizes';
import { followPulls } from './pulls';

const SIZE = 40;
/**
 * The spinner's position while the page is loading. To start a refresh, the customer must pull it down at least this
 * far.
 */
const REST = SIZE + SPACE_AROUND.medium;

/** The styles that place the scroll view in its parent. They are moved to the box around it. */
const PLACE = /^(margin\w*|flex\w*|alignSelf|position|top|bottom|start|end|inset\w*|zIndex|(min|max)?(width|height))$/i;

function splitStyle(style: RefreshControlProps['style']) {
  const all = Object.entries(StyleSheet.flatten(style) ?? {});
  const part = (places: boolean): ViewStyle => Object.fromEntries(all.filter(([name]) => PLACE.test(name) === places));
  return { place: part(true), look: part(false) };
}

/**
 * Browsers have no refresh control of their own. The page is pulled down with a finger or the wheel. For the keyboard
 * and screen readers there is a button, visible only while it has the focus.
 */
export const RefreshControl = ({
  refreshing,
  onRefresh,
  tintColor = Colors.lightDark,
  enabled = true,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps) => {
  const box = useRef<View>(null);
  const [way] = useState(() => new Animated.Value(refreshing ? REST : 0));
  const [focused, setFocused] = useState(false);
  const [asked, setAsked] = useState(0);
  const can = enabled && !refreshing && !!onRefresh;

  const refresh = () => {
    if (!can) return;
    onRefresh?.();
    setAsked((times) => times + 1);
  };

  const mayPull = useEffectEvent(() => can);
  const release = useEffectEvent((isFar: boolean) => (isFar ? refresh() : settle(way, refreshing ? REST : 0)));
  useEffect(() => {
    let pulled = 0;
    return followPulls(box.current as unknown as HTMLElement, {
      onPull: (distance) => {
        if (!mayPull()) return;
        // The further the finger moves, the less the spinner follows.
        pulled = REST * 1.5 * (1 - Math.exp(-distance / (REST * 2)));
        way.setValue(pulled);
      },
      onRelease: () => {
        release(pulled >= REST);
        pulled = 0;
      },
    });
  }, [way]);

  // After a refresh was requested, the spinner stays only if the caller sets `refreshing`.
  useEffect(() => settle(way, refreshing ? REST : 0), [way, refreshing, asked]);

  const { place, look } = splitStyle(style);
  const opacity = way.interpolate({ inputRange: [0, REST], outputRange: [0, 1], extrapolate: 'clamp' });
  const translateY = Animated.add(way, progressViewOffset - SIZE);
  const rotate = way.interpolate({ inputRange: [0, REST], outputRange: ['0deg', '270deg'] });

  return (
    <View ref={box} style={[place, styles.box]}>
      <Animated.View
        aria-hidden={!refreshing}
        style={[styles.mark, { opacity, transform: [{ translateY }, { rotate }] }]}
      >
        <ActivityIndicator
          aria-label="در حال به‌روزرسانی"
          animating={refreshing}
          hidesWhenStopped={false}
          color={tintColor}
        />
      </Animated.View>
      {enabled && onRefresh && (
        <Press
          onPress={refresh}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={[
            styles.button,
            (!focused || refreshing) && styles.unseen,
            { top: progressViewOffset + SPACE_AROUND.xSmall },
          ]}
        >
          <CustomText textMessage="به‌روزرسانی" color={Colors.secondary} />
        </Press>
      )}
      {isValidElement<{ style?: ViewStyle[] }>(children) && cloneElement(children, { style: [look, styles.scroller] })}
    </View>
  );
};

function settle(way: Animated.Value, toValue: number) {
  Animated.timing(way, { toValue, ...Motion.settle }).start();
}

const centred = {
  position: 'absolute',
  zIndex: 2,
  alignSelf: 'center',
  alignItems: 'center',
  justifyContent: 'center',
} as const;

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  scroller: { flex: 1 },
  mark: {
    ...centred,
    ...Common.shadow,
    top: 0,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Colors.light,
    pointerEvents: 'none',
  },
  button: {
    ...centred,
    ...Common.shadow,
    height: 44,
    borderRadius: 22,
    paddingHorizontal: SPACE_AROUND.medium,
    backgroundColor: Colors.light,
  },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
