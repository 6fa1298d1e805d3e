/*
 * Puts a round badge on the upper edge of a `FormContainer`, with a message and children below.
 * `infoType` decides what `badge` draws: an icon, a number or an avatar. The colours follow from
 * `infoColor` unless they are passed, so a caller can often set that one alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ServerIcon } from '@/components/icon/ServerIcon';
import { Avatar } from '@/components/image/Avatar';
import { CustomText } from '@/components/text/CustomText';
import type { Id, Picture } from '@/core/types/common';
import { darkenColor, lightenColor } from '@/core/util/colors';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';
import { FormContainer } from './FormContainer';

/**
 * `infoType` tells the kinds apart and fixes what `icon` may be. Left out, it means an icon; a
 * number must come with its `icon`, the other two can do without.
 */
type Badge =
  | { infoType?: 'icon'; icon?: IconName | '' | Picture }
  | { infoType: 'number'; icon: number | string }
  | { infoType: 'avatar'; icon?: Id };

type Props = Badge & {
  iconColor?: string;
  iconSize?: number;
  /** The badge's background: grey for an explanation, a colour for a warning. */
  infoColor?: string;
  /** The ring inside the badge's edge; pass an empty style for none. */
  innerBorder?: ViewStyle;
  /** The badge's scale. */
  scale?: number;
  message?: string;
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Used for the white border and for the ground inside it, so that both curves stay alike.
 */
const RADIUS = 37.5;
/**
 * Also the mark of an explanation: the icon's default colour depends on whether `infoColor` equals
 * it.
 */
const GREY = lightenColor(Colors.shadow, 0.1);

/** A white card with a round badge on its upper edge: notices, waiting, results. */
export const GeneralInfoBox = (props: Props) => {
  // `infoColor` must stay ahead of `iconColor` and `innerBorder`, whose defaults read it; in
  // another order they would throw. With gold, for example, the icon becomes light and the ring a
  // darker gold, while the default grey gets a dark-grey icon.
  const {
    infoColor = GREY,
    iconColor = infoColor === GREY ? Colors.lightDark : Colors.light,
    iconSize = 25,
    innerBorder = props.infoType === 'avatar' ? {} : { borderWidth: 5, borderColor: darkenColor(infoColor, 0.2) },
    scale = 1,
    message,
    fontSize = FontSize.small,
    style,
    children,
  } = props;

  // The tests read `props.infoType` and `props.icon` from the same object, which lets TypeScript
  // narrow the icon's type in each branch.
  const badge = () => {
    if (props.infoType === 'avatar')
      return <Avatar avatarId={props.icon} size={iconSize} svgSize={iconSize / 2} fillSvg />;
    if (props.infoType === 'number') {
      return (
        <CustomText
          textMessage={String(props.icon)}
          color={iconColor}
          fontFamily={IranSans.bold}
          fontSize={FontSize.large}
          style={styles.number}
        />
      );
    }
    // `||` and not `??`, so that an empty name falls back to 'Info' as a missing one does.
    return <ServerIcon value={props.icon || 'Info'} size={iconSize} color={iconColor} style={styles.icon} />;
  };

  // The scale is a transform, which leaves the layout alone: a larger badge doesn't push the
  // message down but grows over its surroundings.
  return (
    <FormContainer style={[styles.card, style]}>
      <View style={[styles.badge, { transform: [{ scale }] }]}>
        <View style={[styles.ground, { backgroundColor: infoColor }, innerBorder]}>{badge()}</View>
      </View>
      {message ? <CustomText textMessage={message} thin fontSize={fontSize} /> : null}
      {children}
    </FormContainer>
  );
};

/**
 * The badge's margin of -40 lifts it out of the card's padding and over the edge. The space it
 * needs above comes from the card's vertical margin, which `style` can replace.
 */
const styles = StyleSheet.create({
  card: { marginVertical: SPACE_AROUND.medium },
  badge: {
    alignSelf: 'center',
    marginTop: -40,
    marginBottom: SPACE_AROUND.xSmall,
    borderWidth: 5,
    borderColor: Colors.light,
    borderRadius: RADIUS,
  },
  ground: { borderRadius: RADIUS },
  icon: { margin: SPACE_AROUND.small },
  number: { marginHorizontal: 13, marginVertical: SPACE_AROUND.xxSmall },
});
