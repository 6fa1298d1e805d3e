/*
 * Draws one service of the catalogue in two forms: `LView` has a banner with the icon in a circle
 * on its edge, `SView` has only the icon and the words. Both take the same props, so the caller
 * can swap them, and both build on `Icon` and `Words`, which leave out whatever is missing.
 * Pictures arrive as Base64 PNG data.
 */
import { Image, StyleSheet, View } from 'react-native';
import { CustomText, Press } from '@/components';
import type { ServiceItem } from '@/core/net/ContentApi';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';

interface Props extends Pick<ServiceItem, 'title' | 'icon' | 'badge' | 'background'> {
  subtitle?: string;
  onPress: () => void;
}

/**
 * Together they place the circle: its top is at 48 - 40 / 2 = 28, so it reaches from 28 to 68 and
 * the banner's lower edge, at 48, runs through its middle.
 */
const BANNER = 48;
const HOLDER = 40;

/**
 * An empty string counts as no picture, so no data URI without content is made.
 */
const png = (data?: string) => (data ? { uri: `data:image/png;base64,${data}` } : undefined);
const thin = { ...SmallPrint, color: Colors.lightDark } as const;

const Icon = ({ icon }: Pick<Props, 'icon'>) =>
  icon ? <Image aria-hidden source={png(icon)} resizeMode="contain" style={styles.icon} /> : null;

/**
 * `news` comes ready worded, since the two cards phrase it differently. The conditions end in
 * `null` instead of using `&&`, which would pass an empty title on as a bare string, and React
 * Native takes strings only inside text components.
 */
const Words = ({ title, subtitle, news }: Pick<Props, 'title' | 'subtitle'> & { news?: string }) => (
  <View style={styles.words}>
    {title ? <CustomText textMessage={title} /> : null}
    {subtitle ? <CustomText textMessage={subtitle} {...thin} /> : null}
    {news ? (
      <View style={styles.news}>
        <View style={styles.dot} />
        <CustomText textMessage={news} {...thin} />
      </View>
    ) : null}
  </View>
);

/** A service, with its banner above. */
export const LView = ({ icon, badge, background, onPress, ...words }: Props) => (
  <Press onPress={onPress} style={styles.card}>
    <View style={styles.banner}>
      <Image aria-hidden source={png(background)} resizeMode="cover" style={StyleSheet.absoluteFill} />
    </View>
    <View style={styles.holder}>
      <Icon icon={icon} />
    </View>
    <View style={[styles.inside, styles.underBanner]}>
      <Words {...words} news={badge ? 'خبر جدید' : undefined} />
    </View>
  </Press>
);

/**
 * Unlike `LView`, it puts the badge's value before the words: 3 gives "3 خبر جدید", while `true`
 * gives the words alone. A badge of 0 gives no news line in either card. `background` is accepted
 * with the shared props but not drawn.
 */
export const SView = ({ icon, badge, onPress, title, subtitle }: Props) => (
  <Press onPress={onPress} style={[styles.card, styles.inside]}>
    <Icon icon={icon} />
    <Words title={title} subtitle={subtitle} news={badge ? `${badge === true ? '' : badge} خبر جدید ` : undefined} />
  </Press>
);

/**
 * The banner clips its picture and rounds its own upper corners, because the card doesn't clip its
 * content. `underBanner` changes just the top padding, where the circle's lower half hangs down.
 */
const styles = StyleSheet.create({
  card: { ...Common.shadow, borderRadius: ROUND.medium, backgroundColor: Colors.light },
  inside: { padding: INNER_CARD_SPACE.large, gap: INNER_CARD_SPACE.small },
  banner: { height: BANNER, overflow: 'hidden', borderTopStartRadius: ROUND.medium, borderTopEndRadius: ROUND.medium },
  underBanner: { paddingTop: INNER_CARD_SPACE.xLarge },
  holder: {
    ...Common.shadow,
    position: 'absolute',
    top: BANNER - HOLDER / 2,
    end: SPACE_AROUND.medium,
    width: HOLDER,
    height: HOLDER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: HOLDER / 2,
    backgroundColor: Colors.light,
  },
  icon: { width: 24, height: 24 },
  words: { gap: INNER_CARD_SPACE.xxxSmall },
  news: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxSmall },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.danger },
});
