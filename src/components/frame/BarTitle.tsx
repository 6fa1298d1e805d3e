import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { CustomText } from '@/components/text/CustomText';
import { hasNumber } from '@/core/util/digits';
import { Colors } from '@/theme/colors';
import { IranSans, SmallPrint, VazirFont } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  title?: string;
  subtitle?: string;
  icon?: IconName;
  color?: string;
  fontSize?: number;
  writingDirection?: 'rtl' | 'ltr';
}

export const BarTitle = ({ title, subtitle, icon, color = Colors.light, fontSize, writingDirection }: Props) => (
  <View style={styles.row}>
    {icon && <Svg name={icon} size={20} color={Colors.light} />}
    <View style={[styles.texts, !subtitle && styles.alone]}>
      {title ? (
        <CustomText
          role="heading"
          textMessage={title}
          color={color}
          fontSize={fontSize}
          fontFamily={hasNumber(title) ? IranSans.medium : VazirFont.medium}
          writingDirection={writingDirection}
          centred
        />
      ) : null}
      {subtitle ? (
        <CustomText {...SmallPrint} textMessage={subtitle} color={color} style={styles.subtitle} centred />
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xxSmall },
  texts: { flexShrink: 1, alignItems: 'center' },
  // Without it a title of two lines would touch the bar's edges.
  alone: { paddingVertical: SPACE_AROUND.xxSmall },
  subtitle: { marginTop: -SPACE_AROUND.xxSmall },
});
