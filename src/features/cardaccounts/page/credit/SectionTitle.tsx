import { StyleSheet } from 'react-native';
import { CustomText, FlatListHeader } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

/** The title of a period or a transaction; with `onOpen` it has an arrow. */
export const SectionTitle = ({ title, onOpen }: { title: string; onOpen?: () => void }) => (
  <FlatListHeader
    isSectionList
    hasSecondSection={!!onOpen}
    hasIcon
    iconName="ArrowLeft"
    onPress={onOpen}
    accessibilityLabel={title}
  >
    <CustomText
      role="heading"
      textMessage={title}
      color={Colors.secondary}
      fontFamily={VazirFont.bold}
      fontSize={FontSize.xSmall}
      style={styles.title}
    />
  </FlatListHeader>
);

const styles = StyleSheet.create({
  title: { flexShrink: 1, marginStart: SPACE_AROUND.medium },
});
