import { StyleSheet, View } from 'react-native';
import { CustomText, GeneralInfoBox } from '@/components';
import { SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

/** The box at the top of the service's pages. */
export const Explanation = ({ title, lines }: { title: string; lines: readonly string[] }) => (
  <GeneralInfoBox icon="Info" scale={0.8}>
    <View style={styles.lines}>
      <CustomText textMessage={title} />
      {lines.map((line) => (
        <CustomText key={line} {...SmallPrint} textMessage={line} />
      ))}
    </View>
  </GeneralInfoBox>
);

const styles = StyleSheet.create({
  lines: { gap: INNER_CARD_SPACE.xxSmall },
});
