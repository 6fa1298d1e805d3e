/*
 * Draws a notice card and decides whether it may be seen at all. An untimed notice is visible from
 * the first render. A timed one stays hidden until `startPeriod` has read the stored time and
 * answered, and it is hidden again if that period is over. Closing hides the mounted notice
 * through local state and, when there is a storage key, also restarts the stored period. The same
 * content is wrapped either in a pressable area or in a plain view, with the close button beside
 * it.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CloseButton } from '@/components/button/CloseButton';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { restartPeriod, startPeriod } from './noticePeriod';

interface Props {
  /**
   * An empty title or description renders nothing, not an empty line.
   */
  title?: string;
  description?: string;
  /** A link that does what a press on the bar does. */
  subTitle?: string;
  /** Shown above the title. */
  children?: ReactNode;
  iconName?: IconName;
  /** The whole bar can be pressed. */
  pressable?: boolean;
  /** Without it, a press opens the page on which the customer changes their mobile number. */
  onPress?: () => void;
  /** Shows a button that closes the notice. */
  hasAction?: boolean;
  /** Shows the notice for a few days only, counted from when the customer first saw it. */
  checkDay?: boolean;
  /** The storage key under which the device keeps the time when the customer first saw the notice. */
  timeKey?: string;
  /**
   * Handed to the tour step that wraps the card.
   */
  tourElementName?: string;
  /** Moves the notice sideways. */
  animationRef?: Animated.Value;
  /**
   * Applies to the outer view, while `animationRef` moves the card inside it, so the two don't
   * override each other's transform.
   */
  style?: StyleProp<ViewStyle>;
}

/** A notice to the customer. */
export const HotBar = ({
  title,
  description,
  subTitle,
  children,
  iconName = 'Warning',
  pressable = false,
  onPress = () => navigate(ROUTE_NAMES.changeNumber),
  hasAction = false,
  checkDay = false,
  timeKey,
  tourElementName,
  animationRef,
  style,
}: Props) => {
  // The length of the period, in seconds, since `startPeriod` compares it with a difference of
  // times in seconds.
  const period = useAppSelector((state) => state.app.hotBarDuration);
  // Both props are needed for a timed notice. With `checkDay` but no `timeKey` there is nowhere to
  // keep the time, so the notice counts as untimed.
  const timedBy = checkDay ? timeKey : undefined;
  // A timed notice starts hidden. If it started visible, one whose period is over would flash up
  // before storage answers.
  const [isShown, setIsShown] = useState(!timedBy);

  // Asking also has a side effect: for a key without a stored time, `startPeriod` stores the
  // current one, so the period begins with this mount.
  useEffect(() => {
    if (!timedBy) return undefined;
    // Belongs to this run of the effect. After an unmount, or a change of key or period, the
    // cleanup clears it, and a late answer can't overwrite the state that the newer run sets.
    let isWanted = true;
    void startPeriod(timedBy, period).then((isNews) => isWanted && setIsShown(isNews));
    return () => {
      isWanted = false;
    };
  }, [timedBy, period]);

  // Stands after the hooks, which React needs to run in the same order on every render, hidden or
  // not.
  if (!isShown) return null;

  // Hides this mounted notice. The restarted period doesn't keep it away later: a timed notice
  // that is mounted again within the new period is shown again.
  const close = () => {
    setIsShown(false);
    // Depends on `timeKey` and not on `timedBy`, so a notice without `checkDay` also records when
    // it was closed.
    if (timeKey) void restartPeriod(timeKey);
  };
  // In a pressable bar the link stays plain text, since the `Press` around the whole notice
  // already handles it. Otherwise it gets a `Press` of its own with the same handler.
  const link = subTitle ? (
    <CustomText textMessage={subTitle} color={Colors.primary} fontSize={FontSize.xxSmall} />
  ) : null;

  // Built once, because both the pressable and the plain wrapper below hold the same content.
  const notice = (
    <>
      <Svg name={iconName} size={22} color={Colors.primary} />
      <View style={styles.line} />
      <View style={styles.texts}>
        {children}
        {title ? <CustomText textMessage={title} fontSize={FontSize.xSmall} textStyle={styles.title} /> : null}
        {description ? (
          <CustomText
            textMessage={description}
            color={Colors.lightDark}
            thin
            fontSize={FontSize.xxSmall}
            textStyle={styles.description}
          />
        ) : null}
        {link && !pressable ? (
          <Press onPress={onPress} wide style={styles.link}>
            {link}
          </Press>
        ) : (
          <View style={styles.link}>{link}</View>
        )}
      </View>
    </>
  );

  // The close button is a sibling of the pressable notice, not a child, so closing doesn't also
  // run `onPress`.
  return (
    <View style={[styles.bar, style]}>
      <TourGuideAuxiliaryStep elementName={tourElementName}>
        <Animated.View
          style={[Common.cardContainer, styles.card, animationRef && { transform: [{ translateX: animationRef }] }]}
        >
          {pressable ? (
            <Press onPress={onPress} style={styles.notice}>
              {notice}
            </Press>
          ) : (
            <View style={styles.notice}>{notice}</View>
          )}
          {hasAction && (
            <CloseButton
              name="Close"
              color={Colors.lightDark}
              stroke={Colors.lightDark}
              onPress={close}
              container={styles.close}
            />
          )}
        </Animated.View>
      </TourGuideAuxiliaryStep>
    </View>
  );
};

/**
 * The card's vertical padding is moved to `notice`, so a pressable bar reacts over the card's full
 * height and not just around its texts.
 */
const styles = StyleSheet.create({
  bar: { zIndex: 1 },
  card: { flexDirection: 'row', alignItems: 'center', paddingTop: 0, paddingBottom: 0 },
  notice: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: SPACE_AROUND.medium },
  line: {
    width: StyleSheet.hairlineWidth,
    alignSelf: 'stretch',
    backgroundColor: Colors.shadow,
    marginHorizontal: SPACE_AROUND.small,
  },
  texts: { flex: 1, gap: INNER_CARD_SPACE.xxxSmall },
  title: { lineHeight: 20 },
  description: { lineHeight: 18 },
  link: { alignSelf: 'flex-end' },
  close: { marginStart: SPACE_AROUND.small },
});
