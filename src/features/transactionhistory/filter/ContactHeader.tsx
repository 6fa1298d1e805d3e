import { StyleSheet, View } from 'react-native';
import { Avatar, CustomText, FlatListHeader } from '@/components';
import type { DestinationGroup } from '@/core/types/contact';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

const LONGEST_NAME = 50;

/** The section header with the owner of the accounts below. */
export const ContactHeader = ({ section }: { section: Omit<DestinationGroup, 'data'> & { title?: string } }) => (
  <FlatListHeader isSectionList>
    <View style={styles.row}>
      <Avatar
        avatarId={section.avatarId}
        size={28}
        svgSize={20}
        color={Colors.secondary}
        backgroundColor="transparent"
      />
      <CustomText
        role="heading"
        textMessage={haveEllipsizeEffect(section.owner, LONGEST_NAME)}
        color={Colors.secondary}
        fontFamily={VazirFont.bold}
        fontSize={FontSize.xSmall}
        style={styles.owner}
      />
      {section.mySelf && <CustomText {...SmallPrint} textMessage="(خودم)" color={Colors.secondary} />}
    </View>
  </FlatListHeader>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxSmall, paddingHorizontal: 18 },
  owner: { flexShrink: 1, marginStart: INNER_CARD_SPACE.xSmall },
});
