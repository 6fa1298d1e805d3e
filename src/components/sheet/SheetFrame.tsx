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
import { Wait } from './Wait';

interface Props {
  sheet: OpenSheet;
  /** Another sheet or a dialog lies over this one. */
  covered: boolean;
  screenHeight: number;
  keyboardHeight: number;
  /** The customer prefers reduced motion. */
  still: boolean;
}

const SNAP_POINTS = ['25%', '50%'];
/** Points of the sheet that lie below the screen, so that a drag beyond its highest snap point shows no gap. */
const OVERDRAG = 100;
const KEYBOARD_OFFSET = { closed: 0, opened: SPACE_AROUND.small };

const titleOf = (header: ReactNode) => {
  const title: unknown = isValidElement<{ title?: unknown }>(header) ? header.props.title : header;
  return typeof title === 'string' ? title : undefined;
};

const Frame = ({ sheet, covered: isCovered, screenHeight, keyboardHeight, still }: Props) => {
  const { key, closing, giveFocusBack, props } = sheet;
  const { headerComponent, indicator = true, disappearsOnIndex = -1, keyboardOffset = KEYBOARD_OFFSET } = props;
  const topInset = useAppSelector((state) => state.app.top) || SPACE_AROUND.medium;
  const bottomInset = useAppSelector((state) => state.app.bottom);
  // The phone's navigation bar covers the bottom of the app, and the keyboard covers both.
  const covered = Math.max(keyboardHeight, bottomInset);
  const heights = restingHeights(props.snapPoints ?? SNAP_POINTS, screenHeight, screenHeight - topInset, covered);
  // Contents without a footer continue down to the sheet's lower edge.
  const runsOn = (props.scrollable || props.isPage) && !props.footerButtons && !keyboardHeight;
  const index = Math.min(sheet.index, heights.length - 1);
  const { down, highest, placeOf, sizedFor, handle, content } = useSheetMotion({ ...sheet, index }, heights, still);

  const { backgroundColor } = StyleSheet.flatten(props.style) ?? {};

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
  // Between two snap points the footer stays at the bottom of the screen.
  const footerLift = down.interpolate({
    inputRange: [placeOf(sizedFor), placeOf(0)],
    outputRange: [0, placeOf(sizedFor) - placeOf(0)],
    extrapolate: 'clamp',
  });

  return (
    <View style={styles.layer} {...{ inert: isCovered }} aria-hidden={isCovered} collapsable={false}>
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
        aria-label={titleOf(headerComponent) || props.accessibilityLabel || 'تاورو'}
        accessible={false}
        tabIndex={-1}
        onAccessibilityEscape={props.backHandler === false ? undefined : dismiss}
        pointerEvents={closing ? 'none' : 'auto'}
        {...{ inert: closing }}
        style={[styles.panel, { height: highest + OVERDRAG, transform: [{ translateY: down }] }]}
      >
        <View style={{ height: heights[sizedFor] }}>
          {(indicator || headerComponent) && (
            <HeaderHandle indicator={indicator} {...handle} style={styles.handle}>
              {headerComponent}
            </HeaderHandle>
          )}
          <View style={[styles.body, { backgroundColor, paddingBottom: runsOn ? 0 : covered }]}>
            {props.scrollable ? (
              <SheetScrollView
                bottomOffset={props.bottomOffset ?? ModalFooterOffset}
                scrollEnabled={props.scrollEnabled}
                style={[styles.content, props.style]}
                contentContainerStyle={props.contentContainerStyle}
                covered={runsOn ? bottomInset : 0}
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
        </View>
      </Animated.View>
    </View>
  );
};

const FrameOrWait = (props: Props) => (props.sheet.props.waitingFor ? <Wait {...props} /> : <Frame {...props} />);

/** A closing sheet keeps its last render, even if its screen resets its state or the keyboard hides. */
export const SheetFrame = memo(FrameOrWait, (before) => before.sheet.closing);

const styles = StyleSheet.create({
  // `overflow: hidden` wouldn't do: a browser would scroll the layer to show a focused field while the sheet is
  // opening.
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
    // The sheet gets the focus only for screen readers; a focus ring would look like a text field's.
    ...({ outlineStyle: 'none' } as object),
  },
  body: { flex: 1 },
  content: { flex: 1, backgroundColor: Colors.light },
  // Without `touchAction` a browser treats the drag as scrolling.
  handle: { ...({ touchAction: 'none', userSelect: 'none', cursor: 'grab' } as object) },
  dragged: { ...({ touchAction: 'none' } as object) },
});
