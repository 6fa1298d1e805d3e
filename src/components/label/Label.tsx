/*
 * Draws a line with an optional asterisk and text at its start and any other component at its end.
 * It returns null if there is neither text nor such a component, so the line's bottom margin takes
 * up no space then.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomAsterisk } from '@/components/text/CustomAsterisk';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';

interface Props {
  /**
   * An empty string counts as no label.
   */
  label?: string;
  /**
   * The asterisk doesn't depend on the text: with only a `leftComponent`, it is still drawn.
   */
  isRequired?: boolean;
  /** Rendered at the other end of the line. */
  leftComponent?: ReactNode;
  /** The distance of the label from the start of the field. */
  marginLeft?: number;
}

/** The label above a field. */
export const Label = ({ label, isRequired = false, leftComponent, marginLeft = SPACE_AROUND.medium }: Props) =>
  label || leftComponent ? (
    <View style={[styles.line, { marginStart: marginLeft }]}>
      <View style={styles.label}>
        {isRequired && <CustomAsterisk fontSize={FontSize.xSmall} />}
        {label ? (
          <CustomText textMessage={label} color={Colors.lightDark} fontSize={FontSize.xSmall} style={styles.text} />
        ) : null}
      </View>
      {leftComponent}
    </View>
  ) : null;

/**
 * Both the group and the text may shrink, so a long label leaves room for `leftComponent`.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: SPACE_AROUND.xSmall,
  },
  label: { flexDirection: 'row', flexShrink: 1, gap: INNER_CARD_SPACE.xxxSmall },
  text: { flexShrink: 1 },
});
