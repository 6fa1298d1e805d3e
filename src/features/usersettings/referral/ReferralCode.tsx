/*
 * Shows the customer's referral code, with ways to copy and share it, and the number of people
 * invited. The screen goes through three stages, judged from referralCodeObj in the store: no
 * deposit for the rewards, a deposit without a loaded code, and both. Choosing a deposit in the
 * modal sends it to the bank, after which referralChanged updates the store and reloads the record
 * that brings the code. While the record is in doubt, the card is hidden, since the stage is
 * uncertain.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  CustomText,
  DepositModal,
  Divider,
  PaymentLayout,
  Press,
  Svg,
  TourGuideAuxiliary,
  TourGuideAuxiliaryStep,
  TourGuideElements,
  type SheetHandle,
} from '@/components';
import { BUTTON_TYPES } from '@/core/constants/inputs';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { changeUser } from '@/core/statestore/user/changeUser';
import { reloadUser } from '@/core/statestore/user/reloadUser';
import type { Id } from '@/core/types/common';
import { copyToClipBoardWithRawValue } from '@/core/util/clipboard';
import { shareText } from '@/core/util/shareText';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { RecordInDoubt } from '../RecordInDoubt';
import { generateMessage } from './generateMessage';
import { ReferralApi } from './ReferralApi';
import { referralChanged } from './referralChanged';

const SHARE_TITLE = 'اشتراک‌گذاری کدمعرف';
/**
 * The least height of the code box and of the share button, and also the button's width. The
 * button has no fixed height, so it can grow with the box when large text needs more than 48.
 */
const BOX = 48;

/** The customer's own referral code. It is shown once they have chosen the deposit for the rewards. */
export const ReferralCode = () => {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.user);
  // Without a referralCodeObj all three are undefined, which is treated like a deposit not yet
  // chosen.
  const { referralCode, giftReceivedDeposit, giftReceivedCount } = user.referralCodeObj ?? {};
  // A code that arrives without a deposit is withheld, so that the customer picks one before
  // inviting.
  const code = giftReceivedDeposit ? referralCode : undefined;
  // Empty only without a code, when a press on the box doesn't copy and the share button is
  // disabled.
  const message = code ? generateMessage(user, code) : '';
  const [chooser, setChooser] = useState<SheetHandle>();

  // The modal gives two values for the chosen deposit: the id goes into the request's path, the
  // account number into the store.
  const [onDepositPress, isSaving] = useLockedRequest(async (accountNumber: string, id: Id) => {
    const change = ReferralApi.setGiftReceivedDeposit(id, {});
    // Any deposit in the record counts as success, because the modal is offered only while there
    // is none.
    const answer = await dispatch(changeUser(change, (record) => Boolean(record.referralCodeObj?.giftReceivedDeposit)));
    // Awaited so that isSaving lasts through the reload. The deposit is already in the store by
    // then, so a failed reload leads to the second stage, where a press on the box loads again.
    if (answer) await dispatch(referralChanged({ giftReceivedDeposit: accountNumber }));
  });
  const [fetchCode, isFetching] = useLockedRequest(() => dispatch(reloadUser()));

  // For example, a deposit with no code calls fetchCode and doesn't open the modal, which is no
  // longer rendered then.
  const onBoxPress = () => {
    if (code) copyToClipBoardWithRawValue(message, 'کد معرف کپی شد.');
    // The bank has accepted the deposit, but the record with the new code couldn't be loaded.
    else if (giftReceivedDeposit) void fetchCode();
    else chooser?.present();
  };

  // The box and the share button change colour together once there is a code.
  const background = code ? Colors.headerList : Colors.background;
  return (
    <PaymentLayout title="دعوت از دوستان" hasBack isLoading={isSaving || isFetching}>
      <TourGuideAuxiliary />
      {user.isInDoubt ? (
        !isSaving && <RecordInDoubt />
      ) : (
        <TourGuideAuxiliaryStep elementName={TourGuideElements.referralCode.referralCode}>
          <View style={[Common.cardContainer, styles.card]}>
            <View style={styles.words}>
              <CustomText role="heading" textMessage="دریافت کد معرف" color={Colors.primary} />
              <CustomText
                {...SmallPrint}
                textMessage="کاربر عزیز شما می‌توانید با ارسال کد دعوت خود، دوستان و آشنایان خود را به تاورو دعوت کرده و تجربه استفاده از تاورو را با آن‌ها به اشتراک بگذارید."
              />
            </View>
            <View style={styles.row}>
              <Press onPress={onBoxPress} style={[styles.box, { backgroundColor: background }]}>
                {code ? (
                  <>
                    {/* Not in one of the app's fonts, which draw Latin digits as Persian ones. */}
                    <CustomText
                      textMessage={code}
                      color={Colors.primary}
                      fontSize={FontSize.medium}
                      hasFontFamily={false}
                      writingDirection="ltr"
                    />
                    <Svg name="Copy" size={20} color={Colors.secondary} />
                  </>
                ) : (
                  <CustomText
                    textMessage="برای دریافت کد معرف کلیک کنید."
                    fontSize={FontSize.xSmall}
                    style={styles.hint}
                  />
                )}
              </Press>
              <Button
                type={BUTTON_TYPES.secondary}
                icon="Share"
                iconSize={24}
                background={background}
                accessibilityLabel={SHARE_TITLE}
                disabled={!code}
                onSubmit={() => shareText({ title: SHARE_TITLE, message })}
                wrapperStyle={styles.share}
              />
            </View>
            <Divider left={0} />
            <View style={styles.words}>
              <CustomText {...SmallPrint} textMessage="تعداد افراد دعوت شده توسط شما" />
              <CustomText
                textMessage={giftReceivedCount ? `${giftReceivedCount} نفر` : 'کد معرف شما تاکنون استفاده نشده است.'}
                color={Colors.primary}
              />
            </View>
          </View>
        </TourGuideAuxiliaryStep>
      )}
      {!giftReceivedDeposit && (
        <DepositModal
          subtitle="جایزه نقدی معرفی کاربر جدید به کدام حساب شما واریز گردد؟"
          getModalRef={setChooser}
          getModalValue={(accountNumber, id) => void onDepositPress(accountNumber, id)}
        />
      )}
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  card: { gap: SPACE_AROUND.medium, paddingTop: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.medium },
  words: { gap: SPACE_AROUND.xSmall },
  row: { flexDirection: 'row', gap: SPACE_AROUND.xSmall },
  box: {
    ...Common.rowDirection,
    flex: 1,
    minHeight: BOX,
    paddingHorizontal: SPACE_AROUND.medium,
    borderRadius: ROUND.small,
  },
  hint: { flexShrink: 1, paddingVertical: SPACE_AROUND.xSmall },
  share: { width: BOX, height: 'auto', minHeight: BOX, paddingHorizontal: 0, borderRadius: ROUND.small },
});
