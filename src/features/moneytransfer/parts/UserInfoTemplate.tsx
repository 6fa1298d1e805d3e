import { StyleSheet, View } from 'react-native';
import { CustomText, FlatListItems, Press, ServerIcon } from '@/components';
import type { Contact } from '@/core/types/contact';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { IranSans, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import { shownNumber } from '../account';

interface Props {
  userInfo: Contact;
  goToSourceScreen: (holder: Contact) => void;
}

/** The holder of a typed number. A press chooses them. */
export const UserInfoTemplate = ({ userInfo, goToSourceScreen }: Props) => (
  <Press onPress={() => goToSourceScreen(userInfo)} style={[styles.card, styles.row]}>
    {userInfo.bank && <ServerIcon value={userInfo.bank.logo} size={28} color={Colors.light} />}
    <View style={styles.texts}>
      <CustomText
        textMessage={shownNumber(userInfo)}
        writingDirection="ltr"
        fontFamily={IranSans.medium}
        style={styles.number}
      />
      <CustomText {...SmallPrint} textMessage={userInfo.title} />
    </View>
  </Press>
);

export const UserInfoSkeleton = () => (
  <View role="progressbar" aria-label="در حال دریافت" style={styles.card}>
    <FlatListItems.MyDestinationSkeleton />
  </View>
);

const styles = StyleSheet.create({
  card: { ...Common.shadow, backgroundColor: Colors.light, borderRadius: ROUND.medium, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.medium,
    paddingHorizontal: INNER_CARD_SPACE.large,
    paddingVertical: INNER_CARD_SPACE.medium,
  },
  texts: { flex: 1, alignItems: 'flex-start' },
  number: { maxWidth: '100%' },
});
