import { StyleSheet, View } from 'react-native';
import { AccountNumber } from '@/components/money/AccountNumber';
import { CustomText } from '@/components/text/CustomText';
import type { CardFace } from '@/core/util/cards/faces';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import { CARD_HEIGHT, CARD_WIDTH, INNER_CARD_SPACE } from '@/theme/sizes';
import { Typography } from '@/theme/typography';
import { CardGround, CardIssuer } from './CardGround';
import { CardStatusLabel, inactiveText } from './CardStatusLabel';

interface Sizes {
  width?: number;
  height?: number;
  panFontSize?: number;
}

interface Props extends Sizes {
  /**
   * The bank's design, from `findBankCardPattern`. If it has sizes, they override those of this component's properties.
   */
  bankInfo: CardFace & Sizes;
  pan: string;
  /** Shown below the number: the card's owner or its title. */
  owner?: string;
  expireYear?: string;
  expireMonth?: string;
  shaba?: string;
  status?: { name?: string };
  /** A picture from the bank, shown in place of the default pattern. */
  cardImagePath?: string | null;
  /** The card belongs to the loyalty programme. */
  isSelvaneDaran?: boolean;
}

const GREY = {
  gradientColor: ['rgba(228, 228, 228, 0.61)', 'rgba(0, 0, 0, 0.1)'],
  backgroundColor: Colors.light,
  cardShadow: Colors.shadow,
  textColor: Colors.lightDark,
} as const;

/** The front of a bank card. */
export const CardPattern = ({
  bankInfo,
  pan,
  owner,
  expireYear,
  expireMonth,
  shaba,
  status,
  cardImagePath,
  isSelvaneDaran = false,
  ...sizes
}: Props) => {
  const { width = CARD_WIDTH, height = CARD_HEIGHT, panFontSize = FontSize.medium } = { ...sizes, ...bankInfo };
  const grey = inactiveText(status?.name) !== undefined;
  const { backgroundColor, cardShadow, gradientColor, textColor = Colors.light } = grey ? GREY : bankInfo;
  const { pattern, logo, label } = bankInfo;
  const text = { color: textColor, fontSize: FontSize.xxSmall };

  const bank = <CardIssuer logo={logo} label={label} textColor={textColor} />;
  const iban = !!shaba && (
    <CustomText
      {...text}
      textMessage={shaba}
      fontFamily={IranSans.bold}
      fontSize={FontSize.xSmall}
      writingDirection="ltr"
      style={styles.centred}
      textStyle={!grey && Typography.textShadow}
    />
  );
  const number = (
    <AccountNumber
      {...text}
      number={pan}
      type="CARD"
      fontFamily={IranSans.medium}
      fontSize={panFontSize}
      // The card doesn't grow with the customer's font size, and a larger number would wrap.
      customFontSizeRatio={1}
      style={styles.centred}
      textStyle={!grey && Typography.textShadow}
    />
  );
  const footer = (
    <View style={styles.line}>
      <CustomText {...text} textMessage={owner} numberOfLines={1} style={styles.owner} />
      {!!expireYear && (
        <CustomText
          {...text}
          textMessage={`${expireYear} / ${expireMonth ?? ''}`}
          fontFamily={IranSans.medium}
          writingDirection="ltr"
        />
      )}
    </View>
  );

  return (
    <CardGround {...{ backgroundColor, cardShadow, gradientColor, pattern, cardImagePath, width, height }}>
      {grey || isSelvaneDaran ? (
        // The label lies in the middle of the card, so the number moves down.
        <>
          <View>
            {bank}
            {iban}
          </View>
          <View>
            {number}
            {footer}
          </View>
        </>
      ) : (
        <>
          {bank}
          {iban}
          {number}
          {footer}
        </>
      )}
      {grey && <CardStatusLabel status={status?.name} />}
      {!grey && isSelvaneDaran && <CardStatusLabel custom color={backgroundColor} svg="SelvaneDaranRaw" />}
    </CardGround>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xSmall },
  centred: { alignSelf: 'center' },
  owner: { flex: 1 },
});
