import { isValidElement, memo, useEffect, useRef, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { ModalFooterOffset, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { Backdrop } from './Backdrop';
import { focus } from './focus';
import { HeaderHandle } from './HeaderHandle';
import { restingHeights } from './heights';
import { SheetScrollView } from './SheetScrollView';
import { stack, type OpenSheet } from './stack';
import { useSheetMotion } from './useSheetMotion';

interface Props {
  sheet: OpenSheet;
  /** Another sheet lies over it. */
  covered: boolean;
  screenHeight: number;
  keyboardHeight: number;
  /** The customer wants no motion. */
  still: boolean;
}

const SNAP_POINTS = ['25%', '50%'];
/** So much of the sheet lies below the screen, for a drag beyond its highest place. */
const OVERDRAG = 100;
const KEYBOARD_OFFSET = { closed: 0, opened: SPACE_AROUND.small };

const titleOf = (header: ReactNode) => {
  const title: unknown = isValidElement<{ title?: unknown }>(header) ? header.props.title : header;
  return typeof title === 'string' ? title : undefined;
};

const Frame = ({ sheet, covered, screenHeight, keyboardHeight, still }: Props) => {
  const { key, closing, giveFocusBack, props } = sheet;
  const { headerComponent, indicator = true, disappearsOnIndex = -1, keyboardOffset = KEYBOARD_OFFSET } = props;
  const topInset = useAppSelector((state) => state.app.top) || SPACE_AROUND.medium;
  const heights = restingHeights(
    props.snapPoints ?? SNAP_POINTS,
    screenHeight,
    screenHeight - topInset,
    keyboardHeight,
  );
  const index = Math.min(sheet.index, heights.length - 1);
  const { down, highest, placeOf, sizedFor, handle, content } = useSheetMotion({ ...sheet, index }, heights, still);

  const panel = useRef<View>(null);
  useEffect(() => {
    focus.moveInto(panel.current);
    return giveFocusBack;
  }, [giveFocusBack]);

  const dismiss = () => stack.dismiss(key);
  const isEverDark = disappearsOnIndex < heights.length - 1;
  const strength = down.interpolate({
    inputRange: isEverDark ? [placeOf(disappearsOnIndex + 1), placeOf(disappearsOnIndex)] : [-OVERDRAG, 0],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  // Between two resting places the footer stays at the screen's end.
  const footerLift = down.interpolate({
    inputRange: [placeOf(sizedFor), placeOf(0)],
    outputRange: [0, placeOf(sizedFor) - placeOf(0)],
    extrapolate: 'clamp',
  });

  return (
    <View style={styles.layer} {...{ inert: covered }} aria-hidden={covered}>
      <Backdrop
        strength={strength}
        opacity={props.opacityBackDrop ?? 0.5}
        blurred={props.backDropBlur ?? false}
        onPress={props.pressBehavior === 'none' ? undefined : dismiss}
      />
      <Animated.View
        ref={panel}
        role="dialog"
        aria-modal
        aria-label={titleOf(headerComponent)}
        accessible={false}
        tabIndex={-1}
        onAccessibilityEscape={props.backHandler === false ? undefined : dismiss}
        pointerEvents={closing ? 'none' : 'auto'}
        {...{ inert: closing }}
        style={[styles.panel, { height: highest + OVERDRAG, transform: [{ translateY: down }] }]}
      >
        <View style={{ height: heights[sizedFor], paddingBottom: keyboardHeight }}>
          {(indicator || headerComponent) && (
            <HeaderHandle indicator={indicator} {...handle} style={styles.handle}>
              {headerComponent}
            </HeaderHandle>
          )}
          {props.scrollable ? (
            <SheetScrollView
              bottomOffset={props.bottomOffset ?? ModalFooterOffset}
              scrollEnabled={props.scrollEnabled}
              style={[styles.content, props.style]}
              contentContainerStyle={props.contentContainerStyle}
            >
              {props.children}
            </SheetScrollView>
          ) : (
            <View {...content} style={[styles.content, styles.dragged, props.style]}>
              {props.children}
            </View>
          )}
          {props.footerButtons && (
            <Animated.View style={{ transform: [{ translateY: footerLift }] }}>
              {props.stickyFooter ? (
                <View
                  style={[
                    { marginBottom: keyboardHeight ? keyboardOffset.opened : keyboardOffset.closed },
                    props.stickyFooterStyle,
                  ]}
                >
                  {props.footerButtons}
                </View>
              ) : (
                props.footerButtons
              )}
            </Animated.View>
          )}
        </View>
      </Animated.View>
    </View>
  );
};

/** On its way out a sheet stays as it was, though its screen may begin anew and the keyboard goes. */
export const SheetFrame = memo(Frame, (before) => before.sheet.closing);

const styles = StyleSheet.create({
  // Cut off like this it can't be scrolled: a browser would, to show a field that is still on its way in.
  layer: { ...StyleSheet.absoluteFill, ...({ contain: 'paint' } as object) },
  panel: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: -OVERDRAG,
    overflow: 'hidden',
    backgroundColor: Colors.light,
    borderTopStartRadius: ROUND.medium,
    borderTopEndRadius: ROUND.medium,
    // It has the focus only for readers of the screen; a ring would say that it can be typed into.
    ...({ outlineStyle: 'none' } as object),
  },
  content: { flex: 1, backgroundColor: Colors.light },
  // Else the browser takes the drag for itself.
  handle: { ...({ touchAction: 'none', userSelect: 'none', cursor: 'grab' } as object) },
  dragged: { ...({ touchAction: 'none' } as object) },
});
