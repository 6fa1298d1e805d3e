import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CloseButton } from '@/components/button/CloseButton';
import { GradientText } from '@/components/cardbox/GradientText';
import { ServerIcon } from '@/components/icon/ServerIcon';
import { Avatar } from '@/components/image/Avatar';
import { AccountNumber } from '@/components/money/AccountNumber';
import { useIsCramped } from '@/components/money/useIsCramped';
import { CustomText } from '@/components/text/CustomText';
import type { Id } from '@/core/types/common';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface Props {
  number?: string;
  /** "CARD" or "IBAN". Without it, the kind is recognised from the number. */
  type?: string;
  /** The bank's logo, in Base64. */
  logo?: string;
  mimeType?: string;
  avatarId?: Id | null;
  /** The account's name, above its number. */
  title2?: string;
  subtitle2?: string;
  /** Shown before the logo, `title` beside `subtitle`. */
  title?: string;
  subtitle?: string;
  /** True: no portrait is shown. */
  isFacility?: boolean;
  /** The background colour, into which a long name fades. */
  ground?: string;
  hasClose?: boolean;
  clear?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The account that the customer has chosen, in a field or in a summary. */
export const SelectedItem = ({
  number,
  type,
  logo,
  mimeType = '',
  avatarId,
  title2,
  subtitle2,
  title,
  subtitle,
  isFacility = false,
  ground = Colors.background,
  hasClose = false,
  clear,
  style,
}: Props) => {
  const isCramped = useIsCramped(number);
  const numberLine = !!number && (
    <View style={styles.line}>
      <AccountNumber {...SmallPrint} number={number} type={type} color={Colors.lightDark} style={styles.number} />
    </View>
  );
  return (
    <View style={[styles.row, style]}>
      {!!(title || subtitle) && (
        <View style={styles.label}>
          {!!title && <CustomText textMessage={title} fontSize={FontSize.xSmall} />}
          {!!subtitle && <CustomText {...SmallPrint} textMessage={subtitle} />}
        </View>
      )}
      <View style={styles.main}>
        <View style={styles.account}>
          {!!logo && <ServerIcon value={{ data: logo, mimeType }} size={16} color={Colors.light} />}
          {!isFacility && <Avatar avatarId={avatarId} size={24} svgSize={16} fillSvg backgroundColor={Colors.light} />}
          <View style={styles.texts}>
            {!!title2 && (
              <View style={styles.line}>
                <GradientText
                  gradientColors={[Colors.dark, ground]}
                  textMessage={title2}
                  fontSize={FontSize.xSmall}
                  style={styles.name}
                />
              </View>
            )}
            {!isCramped && numberLine}
            {!!subtitle2 && <CustomText {...SmallPrint} textMessage={subtitle2} />}
          </View>
        </View>
        {isCramped && numberLine}
      </View>
      {hasClose && <CloseButton onPress={clear} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xSmall },
  label: { flex: 1, flexDirection: 'row', gap: INNER_CARD_SPACE.xxxSmall },
  main: { flex: 2.6 },
  account: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xSmall },
  texts: { flex: 1 },
  line: { flexDirection: 'row' },
  name: { flex: 1 },
  number: { flexShrink: 1 },
});
