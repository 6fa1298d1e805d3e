/*
 * Draws a tappable card row out of a `Row` with two `Line`s: title and balance above, card number
 * and expiry date below. The status name is looked up in two ways. `inactiveText` turns it into
 * the row's veil and the grey of title and number, while `Logo` compares it with the sending
 * status to swap the bank's picture for an animation. A press hands the id and the whole item back
 * to the caller, and nothing is kept in state here.
 */
import { StyleSheet, View } from 'react-native';
import { ServerIcon } from '@/components/icon/ServerIcon';
import { Svg } from '@/components/icon/Svg';
import { Lottie } from '@/components/lottie/Lottie';
import { AccountNumber } from '@/components/money/AccountNumber';
import { MoneyUnit } from '@/components/money/MoneyUnit';
import { Line, Row } from '@/components/rows/Row';
import { CustomText } from '@/components/text/CustomText';
import { ISSUE_CARD_STATUS } from '@/core/constants/cards';
import type { Card } from '@/core/types/card';
import type { Id } from '@/core/types/common';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import { inactiveText } from './CardStatusLabel';

interface Props {
  /**
   * The status is loosened to an object with an optional name, so an item may come without a
   * status or with a nameless one. That is why both reads below use `?.`.
   */
  item: Omit<Card, 'status'> & { status?: { name?: string } };
  onCardPress: (id: Id, card: Props['item']) => void;
  /** The colour of the title and the expiry date. */
  color?: string;
  /** The font of the title. */
  fontFamily?: string;
  /** The font of the card's number. `fontSize` is its size. */
  cardFontFamily?: string;
  fontSize?: number;
  /** The font of the expiry date. */
  numberFontFamily?: string;
  balanceColor?: string;
  fontSizeBalance?: number;
  panColor?: string;
}

/**
 * Shared by the picture's size and the `logo` style, which the animation uses too, so the row
 * doesn't shift when one replaces the other.
 */
const LOGO = 32;

/**
 * `MyCards` renders this just for an item with a bank; without one, even a card being sent shows
 * no animation.
 */
const Logo = ({ item }: Pick<Props, 'item'>) => {
  const logo = item.bank?.logo;
  // Tested before the picture is drawn, so a card being sent shows the animation even if its bank
  // has a logo.
  if (item.status?.name === ISSUE_CARD_STATUS.sending) {
    return <Lottie source={Animations.waitingCard} autoPlay loop lottieStyle={styles.logo} />;
  }
  return (
    <View style={styles.logo}>
      <ServerIcon value={logo} size={LOGO} color={Colors.light} />
      {item.isSelvaneDaranCard && logo?.mimeType === 'image/png' && (
        <Svg name="SelvaneDaranBadget" size={20} fill={Colors.primary} style={styles.badge} />
      )}
    </View>
  );
};

/** One card in a list. */
export const MyCards = ({
  item,
  onCardPress,
  color,
  fontFamily,
  cardFontFamily = IranSans.medium,
  fontSize,
  numberFontFamily = IranSans.regular,
  balanceColor = Colors.lightDark,
  fontSizeBalance,
  panColor = Colors.dark,
}: Props) => {
  // A missing balance becomes null, so the one test `!== null` hides both cases. A balance of 0
  // passes it and is shown.
  const { title = '', pan, currentBalance = null, expireMonth, expireYear } = item;
  // Undefined for a status outside the map, which leaves the row without a veil and the text in
  // the caller's colours. The balance and the expiry date keep their colours either way.
  const inactive = inactiveText(item.status?.name);
  return (
    <Row flush veil={inactive} icon={item.bank && <Logo item={item} />} onPress={() => onCardPress(item.id, item)}>
      <Line
        end={
          currentBalance !== null && (
            <MoneyUnit
              money={currentBalance}
              moneyColor={balanceColor}
              moneyFontSize={fontSizeBalance}
              unitColor={Colors.dark}
              unitFontSize={FontSize.xxSmall}
            />
          )
        }
      >
        <CustomText
          textMessage={haveEllipsizeEffect(title, 40)}
          color={inactive ? Colors.lightDark : color}
          fontFamily={fontFamily}
          fontSize={FontSize.xSmall}
          style={styles.title}
        />
      </Line>
      <Line
        wraps
        end={
          expireMonth && expireYear ? (
            <CustomText
              textMessage={`${expireYear}/${expireMonth}`}
              color={color}
              fontFamily={numberFontFamily}
              fontSize={FontSize.xSmall}
              writingDirection="ltr"
            />
          ) : undefined
        }
      >
        <AccountNumber
          number={pan}
          type="CARD"
          color={inactive ? Colors.lightDark : panColor}
          fontFamily={cardFontFamily}
          fontSize={fontSize}
        />
      </Line>
    </Row>
  );
};

/**
 * The badge is placed against the logo's box and hangs 5 over its bottom and end edges. Its light
 * ground and radius of 10, half the icon's 20, make a disc that sets it off from the picture.
 */
const styles = StyleSheet.create({
  logo: { width: LOGO, height: LOGO },
  title: { flexShrink: 1 },
  badge: { position: 'absolute', bottom: -5, end: -5, borderRadius: 10, backgroundColor: Colors.light },
});
