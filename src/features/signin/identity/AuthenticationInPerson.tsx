import { StyleSheet, View } from 'react-native';
import { Button, CustomText, IsAllowed } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { Common } from '@/theme/common';
import { FontSize, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { BranchActivation } from './BranchActivation';

interface Props {
  permissions: readonly string[];
  /** The customer wants to be checked by video. */
  onPress: () => void;
  /** A branch has activated this device. */
  onPassed: () => unknown;
}

/** The two ways to prove who one is: by video, or in a branch. */
export const AuthenticationInPerson = ({ permissions, onPress, onPassed }: Props) => {
  const begin = () => {
    onPress();
    generatingAnalyticEvent(eventNames.authenticationFast);
  };

  return (
    <View style={styles.ways}>
      <IsAllowed mustHave={PERMISSION_KEYS.COMPARE_LIVE_VIDEO_WITH_NATIONAL_CARD} localPermission={permissions}>
        <View style={[Common.cardContainer, styles.card]}>
          <CustomText role="heading" textMessage="احراز هویت غیرحضوری" fontFamily={VazirFont.bold} />
          <CustomText
            textMessage="مشتري گرامی برای فعال‌سازی تاورو می‌توانید فرایند احراز هویت را از طریق برنامه انجام دهید. جهت احراز هویت بصورت غیر حضوری روی دکمه پایین صفحه کلیک نمایید"
            fontFamily={VazirFont.thin}
            fontSize={FontSize.xSmall}
            textStyle={styles.words}
          />
          <Button buttonLabel="شروع احراز هویت غیرحضوری" onSubmit={begin} />
        </View>
      </IsAllowed>
      <IsAllowed mustHave={PERMISSION_KEYS.CREATE_PERSONAL_AUTHENTICATION_REQUEST} localPermission={permissions}>
        <BranchActivation
          mayAsk={permissions.includes(PERMISSION_KEYS.INQUIRY_PERSONAL_AUTHENTICATION_REQUEST)}
          onPassed={onPassed}
        />
      </IsAllowed>
    </View>
  );
};

const styles = StyleSheet.create({
  ways: { gap: SPACE_AROUND.medium },
  card: { gap: INNER_CARD_SPACE.medium, paddingTop: INNER_CARD_SPACE.large, paddingBottom: INNER_CARD_SPACE.large },
  words: { lineHeight: 22 },
});
