/*
 * Lays out a picture, an icon and a column of title and second line in a row, leaving out what
 * isn't given. Strings pass through `keepGroupsInOrder` before they are shown, the title after it
 * has been shortened. The title also picks its own default font, depending on whether it consists
 * of digits.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import { ServerIcon } from '@/components/icon/ServerIcon';
import { CustomImage } from '@/components/image/CustomImage';
import { CustomText } from '@/components/text/CustomText';
import { checkNumberOnly, keepGroupsInOrder } from '@/core/util/digits';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { IranSans, SmallPrint, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';

interface Props {
  title?: string;
  titleColor?: string;
  fontFamily?: string;
  /** A title with this many characters or more is shortened. */
  maxlimitTitle?: number;
  /**
   * A string is set in small print with its groups kept in order; other content is put into the
   * same text as it is.
   */
  subtitle?: ReactNode;
  /** False where the subtitle is an element. */
  isText?: boolean;
  /** In place of the subtitle. */
  customSubtitle?: ReactNode;
  /**
   * Independent of `icon`: if both are passed, both are drawn, the picture first.
   */
  source?: ImageSourcePropType;
  /** The name of an icon, or a picture in Base64 if `mimeType` is set. */
  icon?: string;
  /**
   * The value 'image/svg+xml' makes `icon` the data of a picture. With another value, `icon` is
   * passed on unchanged.
   */
  mimeType?: string;
  iconColor?: string;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * Applies to the column that holds title and second line. `Detail` passes a `flexShrink` here
   * and in `style`, so that a long title can give way.
   */
  textStyle?: StyleProp<ViewStyle>;
}

/** The heading of a card: a picture, a title, and a line under it. */
export const GreenTitle = ({
  title = '',
  titleColor = Colors.primary,
  fontFamily = checkNumberOnly(title) ? IranSans.medium : VazirFont.medium,
  maxlimitTitle,
  subtitle,
  isText = true,
  customSubtitle,
  source,
  icon,
  mimeType,
  iconColor,
  iconSize = 20,
  style,
  textStyle,
}: Props) => {
  // React Native allows strings inside a text element alone, so a plain subtitle is wrapped. With
  // `isText` false the element is returned bare, as a view would not suit the inside of a text.
  const below =
    isText && subtitle ? (
      <CustomText {...SmallPrint} color={Colors.lightDark}>
        {typeof subtitle === 'string' ? keepGroupsInOrder(subtitle) : subtitle}
      </CustomText>
    ) : (
      subtitle
    );
  // The limit is the first length that is too long, so one less is passed on: 30 becomes 29.
  // Without a limit, undefined is passed. A `customSubtitle` of null or undefined falls back to
  // `below`.
  return (
    <View style={[styles.row, style]}>
      {source !== undefined && <CustomImage source={source} width={24} height={24} style={styles.picture} />}
      {icon ? (
        <View style={styles.icon}>
          <ServerIcon
            value={mimeType === 'image/svg+xml' ? { data: icon, mimeType } : icon}
            size={iconSize}
            color={iconColor}
          />
        </View>
      ) : null}
      <View style={textStyle}>
        {title ? (
          <CustomText
            textMessage={keepGroupsInOrder(haveEllipsizeEffect(title, maxlimitTitle && maxlimitTitle - 1))}
            color={titleColor}
            fontFamily={fontFamily}
          />
        ) : null}
        {customSubtitle ?? below}
      </View>
    </View>
  );
};

/**
 * A radius of 12 is half the picture's 24 and makes it round; `overflow` cuts off its corners. The
 * icon's disc gets its size from the padding around it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { marginEnd: SPACE_AROUND.xxSmall, borderRadius: 12, backgroundColor: Colors.light, overflow: 'hidden' },
  icon: {
    marginEnd: SPACE_AROUND.xxSmall,
    padding: INNER_CARD_SPACE.xxSmall,
    borderRadius: 24,
    backgroundColor: Colors.light,
  },
});
