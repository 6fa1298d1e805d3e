/*
 * Shows the sentence for a command in a speech bubble and, below it, either a refusal or the
 * contacts to choose from. The command module makes these decisions; this component only draws
 * them. A chosen row is turned into a narrowed command and handed to the parent, which opens the
 * screen.
 */
import { StyleSheet, View } from 'react-native';
import { CustomImage, CustomText, DataList, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { choicesOf, decide, narrowedTo, sentenceOf, type Command } from './command';

interface Props {
  voiceData: Command;
  /**
   * Gets the narrowed command, not the one that was passed in.
   */
  onNavigate: (command: Command) => void;
}

/**
 * Half of this size is used three times: the mark is moved up by 20 to straddle the bubble's edge,
 * the content leaves 20 above for it, and the bubble's padding of 20 keeps the text clear of it.
 */
const QUOTATION = 40;

const Refusal = () => (
  <View role="alert" style={styles.refusal}>
    <Svg name="Danger" size={22} color={Colors.danger} />
    <View style={styles.reasons}>
      <CustomText textMessage="هیچ عملیاتی برای این دستور یافت نشد." />
      <CustomText {...SmallPrint} textMessage="این عملیات بانکی قابل انجام نبوده است، دستور صوتی خود را عوض کنید." />
    </View>
  </View>
);

export const SuggestionsBox = ({ voiceData, onNavigate }: Props) => {
  // May be empty without a refusal; then the sentence stands alone.
  const rows = choicesOf(voiceData).map((entry) => ({
    title: entry.contact.title,
    subtitle: entry.contact.number,
    // Narrows at the press, so the parent needn't know which row was chosen.
    method: () => onNavigate(narrowedTo(voiceData, entry)),
  }));
  return (
    <View style={styles.content}>
      <View style={styles.bubble}>
        <Svg name="Quotation" size={QUOTATION} fill={Colors.button} style={styles.quotation} />
        <CustomText textMessage={sentenceOf(voiceData)} />
        <CustomImage source={Images.path} width={15} height={24} style={styles.tail} />
      </View>
      {decide(voiceData) === 'refuse' ? (
        <Refusal />
      ) : (
        rows.length > 0 && <DataList data={rows} backgroundColor={Colors.light} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  content: { padding: SPACE_AROUND.medium, paddingTop: QUOTATION / 2, gap: SPACE_AROUND.large },
  bubble: {
    minHeight: 80,
    justifyContent: 'center',
    paddingHorizontal: INNER_CARD_SPACE.large,
    paddingVertical: QUOTATION / 2,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
  },
  quotation: { position: 'absolute', top: -QUOTATION / 2, start: INNER_CARD_SPACE.small },
  tail: { position: 'absolute', bottom: -18, end: SPACE_AROUND.large },
  refusal: { flexDirection: 'row', gap: INNER_CARD_SPACE.small },
  reasons: { flex: 1, gap: INNER_CARD_SPACE.xxxSmall },
});
