import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { LocalTag } from '@/components/chip/LocalTag';
import { Svg } from '@/components/icon/Svg';
import { MoneyUnit } from '@/components/money/MoneyUnit';
import { CustomText } from '@/components/text/CustomText';
import { isAmount } from '@/core/util/money';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { Line, Row } from './Row';

export interface TaggedItem {
  icon?: IconName;
  title?: string;
  subtitle?: string;
  /** In rials. */
  amount?: number | null;
  description?: string;
  /** Rendered in place of amount and description. */
  customElement?: ReactNode;
  tag?: { color?: string; label?: string } | null;
}

interface Props<Item extends TaggedItem> {
  item: Item;
  /** The greatest length of the title. */
  maxLength?: number;
  onItemPress?: (item: Item) => void;
  style?: StyleProp<ViewStyle>;
}

/** A card with something to pay and its status. */
export const MyTagList = <Item extends TaggedItem>({ item, maxLength = 15, onItemPress, style }: Props<Item>) => {
  const { icon = 'Facility', title, subtitle, amount, description, customElement, tag } = item;
  const money = isAmount(amount) && (
    <MoneyUnit money={amount} moneyFontSize={FontSize.medium} unitColor={Colors.dark} unitFontFamily={VazirFont.thin} />
  );
  return (
    <Row
      icon={<Svg name={icon} size={30} color={Colors.primary} />}
      onPress={onItemPress && (() => onItemPress(item))}
      style={[Common.cardContainer, styles.card, style]}
    >
      <Line wraps end={customElement ?? money}>
        <CustomText
          textMessage={haveEllipsizeEffect(title, maxLength)}
          color={Colors.primary}
          fontFamily={VazirFont.bold}
        />
      </Line>
      <Line wraps end={!customElement && <CustomText textMessage={description} thin fontSize={FontSize.xxSmall} />}>
        <CustomText textMessage={subtitle} fontFamily={IranSans.thin} fontSize={FontSize.xSmall} />
      </Line>
      {tag && Object.keys(tag).length > 0 && (
        <Line style={styles.tag} end={<LocalTag {...tag} fontSize={FontSize.xxSmall} />} />
      )}
    </Row>
  );
};

const styles = StyleSheet.create({
  card: { paddingBottom: INNER_CARD_SPACE.medium },
  tag: { marginTop: INNER_CARD_SPACE.xxSmall },
});
