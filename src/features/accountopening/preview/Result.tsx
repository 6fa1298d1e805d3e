import { StyleSheet } from 'react-native';
import { CustomText, DashDivider, GeneralInfoBox } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { Status } from '../constants';
import { knownStatus } from '../status';
import { StepPage } from '../wizard/StepPage';
import { PreviewDetails } from './PreviewDetails';

const REGISTERED =
  'درخواست احراز هویت شما، با موفقیت ثبت شد. صحت اطلاعات شما طی حداکثر ۴۸ ساعت کاری توسط کارشناسان بررسی می‌شود. بعد از پایان فرایند بررسی، از طریق اپلیکیشن تاورو به شما پیامی ارسال و حساب قرض‌الحسنه پس‌انداز شما افتتاح خواهد شد.';
const ACCEPTED = 'احراز هویت شما تایید شد. برای استفاده از خدمات بانک، یک بار از تاورو خارج و دوباره وارد شوید.';

const AFTER_ACCEPTANCE: Partial<Record<Status, string>> = {
  ACCEPTED: 'تایید شده',
  WAITING_FOR_CARD_ISSUE: 'در انتظار صدور کارت',
  SENT_FOR_CARD_ISSUE: 'ارسال شده برای صدور کارت',
  WAITING_FOR_DELIVERY_AND_ENABLE: 'در انتظار تحویل و فعال‌سازی کارت',
};

/** The last step: an expert of the bank is going to check the request, or has done so. */
export const Result = ({ status, onPress }: { status?: string | null; onPress: () => unknown }) => {
  const known = knownStatus(status);
  const accepted = known && AFTER_ACCEPTANCE[known];
  return (
    <StepPage buttonLabel="بازگشت به تاورو" onPress={onPress}>
      <GeneralInfoBox
        icon={accepted ? 'CDConfirm' : 'InProgress'}
        iconColor={Colors.primary}
        iconSize={40}
        infoColor={Colors.light}
        innerBorder={{}}
        style={styles.box}
      >
        <CustomText
          textMessage={accepted ? ACCEPTED : REGISTERED}
          thin
          fontSize={FontSize.medium}
          textStyle={styles.text}
        />
        <DashDivider style={styles.divider} />
        <PreviewDetails details={[{ name: 'وضعیت', value: accepted ?? 'در انتظار تایید کارشناس' }]} />
      </GeneralInfoBox>
    </StepPage>
  );
};

const styles = StyleSheet.create({
  box: { marginTop: SPACE_AROUND.large },
  text: { lineHeight: 30 },
  divider: { marginVertical: SPACE_AROUND.medium },
});
