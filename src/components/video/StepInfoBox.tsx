/*
 * Lays out a card with an optional picture beside a title and a description, and room for the
 * caller's own elements. Those come as functions that are called during the card's render, so they
 * must not use hooks conditionally.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface Props {
  title?: string;
  /**
   * Without a description, `inlineCustomElement` isn't called either, because its result is nested
   * in the description's text.
   */
  description?: string;
  /**
   * If it is left out, the texts take the whole row.
   */
  source?: ImageSourcePropType;
  /** Rendered after the description, in its last line. */
  inlineCustomElement?: () => ReactNode;
  /** Rendered under the text. */
  customElement?: () => ReactNode;
}

/** Explains a step of the identity check. */
export const StepInfoBox = ({ title, description, source, inlineCustomElement, customElement }: Props) => (
  <View style={[Common.cardContainer, styles.card]}>
    <View style={styles.row}>
      {source !== undefined && <Image source={source} resizeMode="contain" aria-hidden style={styles.picture} />}
      <View style={styles.texts}>
        {title ? <CustomText textMessage={title} fontSize={FontSize.xSmall} /> : null}
        {description ? (
          <CustomText {...SmallPrint} color={Colors.lightDark} textStyle={styles.description}>
            {description}
            {inlineCustomElement?.()}
          </CustomText>
        ) : null}
      </View>
    </View>
    {customElement?.()}
  </View>
);

/**
 * `texts` has `flex: 1` so that it gets the width left beside the picture, 68 wide, and long text
 * wraps there.
 */
const styles = StyleSheet.create({
  card: { gap: INNER_CARD_SPACE.medium, paddingBottom: INNER_CARD_SPACE.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.medium },
  picture: { width: 68, height: 51 },
  texts: { flex: 1 },
  description: { lineHeight: 20 },
});
