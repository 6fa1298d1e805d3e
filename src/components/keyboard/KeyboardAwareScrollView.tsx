import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ScrollView, View, type HostInstance, type ScrollViewProps } from 'react-native';
import { useChange } from '@/core/hooks/useChange';
import { FaultyFields } from './faultyFields';
import { keepScrollableByKeys } from './keepScrollableByKeys';
import { measureOnScreen } from './measureOnScreen';
import { GAP, whereToScroll } from './reveal';
import { useKeyboardTop } from './useKeyboardTop';

export interface KeyboardAwareProps extends ScrollViewProps {
  /** The least distance between the focused field and the keyboard. */
  bottomOffset?: number;
  /**
   * How many points of the view's lower end are covered by the phone's navigation bar. The contents can be scrolled
   * clear of it.
   */
  covered?: number;
  /** The number of presses on the form's button. After each, the page scrolls to the first field with an error. */
  submissions?: number;
  ref?: Ref<ScrollView | null>;
}

/** A scroll view that keeps the focused field visible above the keyboard. */
export const KeyboardAwareScrollView = ({
  bottomOffset = 0,
  covered = 0,
  submissions,
  ref,
  onFocus,
  onBlur,
  onScroll,
  onLayout,
  onContentSizeChange,
  contentContainerStyle,
  children,
  ...others
}: KeyboardAwareProps) => {
  const scroller = useRef<ScrollView>(null);
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => scroller.current, []);
  const field = useRef<HostInstance | null>(null);
  const scrolled = useRef(0);
  const keyboardTop = useKeyboardTop();
  const limit = keyboardTop === undefined ? undefined : keyboardTop - bottomOffset;
  // Extra space below the contents, so that even the last field can be scrolled above the keyboard.
  const [room, setRoom] = useState(0);

  const makeRoom = () => {
    if (limit === undefined) return setRoom(0);
    measureOnScreen(scroller.current?.getNativeScrollRef(), (_top, bottom) => setRoom(Math.max(0, bottom - limit)));
  };

  const reveal = () => {
    const focused = field.current;
    if (limit === undefined || !focused) return;
    measureOnScreen(scroller.current?.getNativeScrollRef(), (pageTop, pageBottom) =>
      measureOnScreen(focused, (top, bottom) => {
        // A sheet's buttons stand between this view and the keyboard.
        const seen = { top: pageTop, bottom: Math.min(pageBottom - GAP, limit) };
        const distance = whereToScroll({ top, bottom }, seen);
        if (distance) scroller.current?.scrollTo({ y: scrolled.current + distance, animated: true });
      }),
    );
  };

  const [faulty] = useState(() => new Set<View>());
  useChange(submissions, () => {
    if (faulty.size === 0) return;
    measureOnScreen(scroller.current?.getNativeScrollRef(), (pageTop, pageBottom) => {
      const page = { top: pageTop, bottom: Math.min(pageBottom, limit ?? Infinity) - GAP };
      const from = scrolled.current;
      let highest = Infinity;
      faulty.forEach((view) =>
        measureOnScreen(view, (top, bottom) => {
          if (top >= highest) return;
          highest = top;
          scroller.current?.scrollTo({ y: from + whereToScroll({ top, bottom }, page), animated: false });
        }),
      );
    });
  });

  const onLimit = useEffectEvent(makeRoom);
  useEffect(() => onLimit(), [limit]);
  const onRoom = useEffectEvent(reveal);
  useEffect(() => onRoom(), [limit, room]);

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      {...others}
      // A border, because a padding would replace the one in `contentContainerStyle` instead of adding to it.
      contentContainerStyle={[contentContainerStyle, { borderBottomWidth: covered, borderColor: 'transparent' }]}
      ref={scroller}
      onScroll={(event) => {
        scrolled.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      onFocus={(event) => {
        field.current = event.target;
        reveal();
        onFocus?.(event);
      }}
      onBlur={(event) => {
        field.current = null;
        onBlur?.(event);
      }}
      onLayout={(event) => {
        makeRoom();
        keepScrollableByKeys(scroller.current);
        onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        reveal();
        keepScrollableByKeys(scroller.current);
        onContentSizeChange?.(width, height);
      }}
    >
      <FaultyFields value={faulty}>{children}</FaultyFields>
      {room > 0 && <View style={{ height: room }} />}
    </ScrollView>
  );
};
