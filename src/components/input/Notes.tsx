import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { showWhole } from '@/components/keyboard/showWhole';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface Props {
  id: string;
  /** A line of help. */
  description?: string;
  /** What the screen has found wrong. */
  error?: string;
  /** Why the field didn't take what was just typed. It covers the other lines, so that nothing below the field moves. */
  refusal?: string;
  fontSize?: number;
}

/** What is said below a field. */
export const Notes = ({ id, description, error, refusal, fontSize = FontSize.xxSmall }: Props) => {
  const cover = useRef<View>(null);
  useEffect(() => {
    if (refusal) showWhole(cover.current);
  }, [refusal]);
  const alarm = (text: string | undefined) =>
    text ? (
      <CustomText role="alert" textMessage={text} color={Colors.danger} fontSize={fontSize} style={styles.note} />
    ) : null;
  return (
    <View id={id} style={styles.row}>
      <View aria-hidden={!!refusal} collapsable={false} style={[styles.lines, !!refusal && styles.covered]}>
        {description ? <CustomText textMessage={description} thin fontSize={fontSize} style={styles.note} /> : null}
        {alarm(error)}
      </View>
      {refusal ? (
        <View ref={cover} collapsable={false} style={[styles.lines, styles.cover]}>
          {alarm(refusal)}
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  lines: { width: '100%' },
  covered: { opacity: 0 },
  cover: { marginStart: '-100%' },
  note: { marginStart: INNER_CARD_SPACE.xSmall, marginTop: INNER_CARD_SPACE.xxxSmall },
});
