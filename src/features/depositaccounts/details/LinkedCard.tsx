import { StyleSheet } from 'react-native';
import { CustomText, Press, Svg } from '@/components';
import { WEBSITE_URL } from '@/core/settings';
import { splitNumbers } from '@/core/util/accountNumbers';
import { copyToClipBoard } from '@/core/util/clipboard';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

export const LinkedCard = ({ pan, owner }: { pan: string; owner?: string }) => (
  <Press
    onPress={() => copyToClipBoard(pan, 'شماره کارت کپی شد.', 'bottom', owner, WEBSITE_URL)}
    style={[Common.rowDirection, styles.row]}
  >
    <CustomText
      textMessage="کپی شماره کارت"
      fontFamily={VazirFont.thin}
      fontSize={FontSize.xSmall}
      style={styles.title}
    />
    <CustomText
      textMessage={splitNumbers(pan)}
      fontFamily={IranSans.medium}
      fontSize={FontSize.xSmall}
      writingDirection="ltr"
    />
    <Svg name="CopyCard" width={20} height={20} fill={Colors.dark} stroke={Colors.dark} />
  </Press>
);

const styles = StyleSheet.create({
  row: {
    gap: SPACE_AROUND.small,
    padding: SPACE_AROUND.medium,
    borderRadius: SPACE_AROUND.medium,
    backgroundColor: Colors.background,
  },
  title: { flex: 1 },
});
