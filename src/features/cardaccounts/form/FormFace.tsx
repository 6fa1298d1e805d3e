import { StyleSheet, View } from 'react-native';
import { CardGround, CardIssuer, Caret, CustomText, DigitCells, Press } from '@/components';
import { findBankCardPattern } from '@/core/util/cards/faces';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import { ADD_CARD_HEIGHT, ADD_CARD_WIDTH, INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { Typography } from '@/theme/typography';
import { PAN_LENGTH, type Draft } from './cardForm';

interface Props {
  draft: Draft;
  color?: string | null;
  onDigits: (digits: string) => void;
  onExpiryPress: () => void;
}

const NEUTRAL = { backgroundColor: '#f2f2f2', cardShadow: Colors.shadow, textColor: Colors.lightDark };

/**
 * A picture of a card into which its number is typed. Once the first digits identify the bank, it takes that bank's
 * design.
 */
export const FormFace = ({ draft: { digits, expireMonth, expireYear }, color, onDigits, onExpiryPress }: Props) => {
  const face = findBankCardPattern(digits, color);
  const isKnown = !!face.label;
  const ink = {
    customFontSizeRatio: 1,
    color: isKnown ? (face.textColor ?? Colors.light) : NEUTRAL.textColor,
    fontFamily: IranSans.medium,
    textStyle: isKnown && Typography.textShadow,
  };
  const expiry = expireYear || expireMonth ? `${expireYear}/${expireMonth}` : '';

  const drawCell = (digit: string | undefined, isNext: boolean, place: number) => (
    <View
      style={[
        styles.cell,
        place % 4 === 0 && styles.first,
        place % 4 === 0 && place > 0 && styles.apart,
        place % 4 === 3 && styles.last,
        !digit && (isNext ? styles.next : styles.blank),
      ]}
    >
      {digit ? <CustomText {...ink} textMessage={digit} fontSize={20} style={styles.digit} /> : isNext && <Caret />}
    </View>
  );

  return (
    <CardGround {...(isKnown ? face : NEUTRAL)} width={ADD_CARD_WIDTH} height={ADD_CARD_HEIGHT} style={styles.face}>
      <View style={styles.top}>
        {isKnown ? <CardIssuer {...face} size={30} /> : <View style={styles.noLogo} />}
        <Press wide onPress={onExpiryPress} aria-label={`تاریخ انقضا ${expiry}`.trim()}>
          {expiry ? (
            <CustomText {...ink} textMessage={expiry} fontSize={FontSize.large} writingDirection="ltr" />
          ) : (
            <View style={[styles.blank, styles.noExpiry]} />
          )}
        </Press>
      </View>
      <DigitCells
        name="شماره کارت"
        isCode={false}
        length={PAN_LENGTH}
        value={digits}
        onChange={onDigits}
        autoFocus={!digits}
        drawCell={drawCell}
        style={styles.cells}
      />
    </CardGround>
  );
};

// Digits run from left to right, so in this right-to-left layout the first cell is at the end.
const styles = StyleSheet.create({
  face: { alignSelf: 'center', maxWidth: '100%' },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48 },
  noLogo: { width: 48, height: 48, borderRadius: 24, backgroundColor: 'rgba(0, 0, 0, 0.03)' },
  noExpiry: { width: 43, height: 21, borderRadius: ROUND.small },
  cells: { alignSelf: 'center', marginBottom: SPACE_AROUND.large },
  cell: { width: 14, height: 32, alignItems: 'center', justifyContent: 'center' },
  digit: { width: 24, alignItems: 'center' },
  first: { borderTopEndRadius: ROUND.small, borderBottomEndRadius: ROUND.small },
  last: { borderTopStartRadius: ROUND.small, borderBottomStartRadius: ROUND.small },
  apart: { marginEnd: INNER_CARD_SPACE.small },
  blank: { backgroundColor: 'rgba(0, 0, 0, 0.1)' },
  next: { backgroundColor: 'rgba(0, 0, 0, 0.2)' },
});
