import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { CustomText } from '@/components/text/CustomText';
import { directionOf } from '@/core/util/digits';
import { Colors } from '@/theme/colors';
import { FontSize, setFontFamilyForValue } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';

interface Detail {
  name: string;
  /** A row without a value is left out. */
  value?: string | null;
  icon?: IconName;
}

interface Props {
  details?: readonly Detail[];
  /** "column": the value stands below its name. */
  direction?: 'row' | 'column';
  /** The flex values of names and values. */
  titleFlex?: number;
  valueFlex?: number;
  fontSize?: number;
  /** The style of each row. */
  style?: StyleProp<ViewStyle>;
  /** The style of the box around each value. */
  valueStyle?: StyleProp<ViewStyle>;
}

/** The details of an account, a transfer or a bill: names and values. */
export const Details = ({
  details = [],
  direction = 'row',
  titleFlex = 1.4,
  valueFlex = 3,
  fontSize = FontSize.xSmall,
  style,
  valueStyle,
}: Props) => {
  const isRow = direction === 'row';
  return (
    <View style={isRow && styles.rows}>
      {details.map(
        ({ name, value, icon }, index) =>
          !!value && (
            <View key={index} style={[styles.row, { flexDirection: direction }, style]}>
              <View style={[styles.name, isRow && { flex: titleFlex }]}>
                {icon && <Svg name={icon} size={16} color={Colors.dark} />}
                <CustomText textMessage={name} thin fontSize={fontSize} style={styles.text} />
              </View>
              <View style={[styles.value, isRow && { flex: valueFlex }, valueStyle]}>
                <CustomText
                  textMessage={value}
                  fontFamily={setFontFamilyForValue(value)}
                  fontSize={fontSize}
                  writingDirection={directionOf(value)}
                  style={styles.text}
                />
              </View>
            </View>
          ),
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  rows: { gap: SPACE_AROUND.small },
  row: { columnGap: INNER_CARD_SPACE.xSmall },
  name: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxSmall },
  value: { flexDirection: 'row' },
  text: { flexShrink: 1 },
});
