/*
 * Puts up to two cards below each other, each wrapped in IsAllowed with a permission of its own.
 * The card for the video only reports the customer's choice through onPress, and the parent has to
 * start the check. The card for the branch does its own loading and asking in BranchActivation,
 * and reports success through onPassed.
 */
import { View } from 'react-native';
import { Button, IsAllowed } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { Common } from '@/theme/common';
import { BranchActivation } from './BranchActivation';
import { WayCard } from './WayCard';

interface Props {
  /**
   * Used twice for the branch: one permission shows the card, and another, passed on as mayAsk,
   * enables its button.
   */
  permissions: readonly string[];
  /** Called when the customer has chosen the video. */
  onPress: () => void;
  /** Called when a branch has activated this device. */
  onPassed: () => unknown;
}

/** Offers the two ways to prove one's identity: by video, or in a branch. */
export const AuthenticationInPerson = ({ permissions, onPress, onPassed }: Props) => {
  const begin = () => {
    onPress();
    generatingAnalyticEvent(eventNames.authenticationFast);
  };

  return (
    <View style={Common.spaced}>
      <IsAllowed mustHave={PERMISSION_KEYS.COMPARE_LIVE_VIDEO_WITH_NATIONAL_CARD} localPermission={permissions}>
        <WayCard
          title="احراز هویت غیرحضوری"
          description="مشتري گرامی برای فعال‌سازی تاورو می‌توانید فرایند احراز هویت را از طریق برنامه انجام دهید. جهت احراز هویت بصورت غیر حضوری روی دکمه پایین صفحه کلیک نمایید"
        >
          <Button buttonLabel="شروع احراز هویت غیرحضوری" onSubmit={begin} />
        </WayCard>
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
