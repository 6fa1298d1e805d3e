import { StyleSheet, View } from 'react-native';
import { CardGround, CardIssuer, CustomText, Lottie } from '@/components';
import { splitNumbers } from '@/core/util/accountNumbers';
import type { Card } from '@/core/types/card';
import { findBankCardPattern } from '@/core/util/cards/faces';
import { OWN_PREFIX } from '@/core/util/cards/prefixes';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

/** A card that the bank is still making: it may already have its number, or be only an order. It can't be pressed. */
export const PendingCard = ({ pan, title, template, cardImagePath, expireYear, expireMonth }: Partial<Card>) => {
  const { logo, label, pattern } = findBankCardPattern(pan ?? OWN_PREFIX, null, template);
  const small = { color: Colors.dark, fontSize: FontSize.xxSmall };
  return (
    <CardGround backgroundColor={Colors.shadow} cardShadow={Colors.shadow} {...{ pattern, cardImagePath }}>
      <CardIssuer logo={logo} label={label} textColor={Colors.dark} />
      {!!pan && (
        <CustomText
          textMessage={splitNumbers(pan)}
          fontFamily={IranSans.medium}
          fontSize={FontSize.medium}
          writingDirection="ltr"
          style={styles.number}
        />
      )}
      <View style={styles.line}>
        <Lottie source={Animations.waitingCard} autoPlay loop lottieStyle={styles.waiting} />
        <CustomText
          {...small}
          textMessage={title || 'منتظر صدور کارت بانکی ...'}
          numberOfLines={1}
          style={styles.title}
        />
        {!!expireYear && (
          <CustomText
            {...small}
            textMessage={`${expireYear}/${expireMonth ?? ''}`}
            fontFamily={IranSans.medium}
            writingDirection="ltr"
          />
        )}
      </View>
    </CardGround>
  );
};

const styles = StyleSheet.create({
  number: { alignSelf: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxSmall },
  waiting: { width: 30, height: 30, opacity: 0.5 },
  title: { flex: 1 },
});
