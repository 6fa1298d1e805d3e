import type { StyleProp, ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { CustomText } from '@/components/text/CustomText';
import { FontSize, VazirFont } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { Line, Row } from './Row';

interface Props<Item> {
  /** Passed to the press handler. */
  item?: Item;
  title?: string;
  description?: string;
  icon?: IconName;
  iconColor?: string;
  iconSize?: number;
  /** Shown at the row's end, like `leftDescription`. */
  leftTitle?: string;
  leftDescription?: string;
  pressable?: boolean;
  onPress?: (item?: Item) => void;
  style?: StyleProp<ViewStyle>;
}

const small = { fontFamily: VazirFont.thin, fontSize: FontSize.xxSmall } as const;
const shrinks = { flexShrink: 1 };

/** A row for anything with a title and a date. */
export const ListItem = <Item,>({
  item,
  title,
  description,
  icon,
  iconColor,
  iconSize = 20,
  leftTitle,
  leftDescription = '',
  pressable = false,
  onPress,
  style,
}: Props<Item>) => (
  <Row
    icon={icon && <Svg name={icon} size={iconSize} color={iconColor} />}
    onPress={pressable ? () => onPress?.(item) : undefined}
    style={style}
  >
    <Line end={<CustomText {...small} textMessage={leftTitle} />}>
      <CustomText textMessage={title} fontSize={FontSize.xSmall} style={shrinks} />
    </Line>
    <Line end={<CustomText {...small} textMessage={leftDescription} />}>
      <CustomText {...small} textMessage={description} style={shrinks} />
    </Line>
  </Row>
);
