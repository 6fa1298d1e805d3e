/*
 * Shows the stage in which the bank compares the data, in one of three forms chosen by failure
 * alone. Without a failure there is a waiting animation. A refusal of the data leads back to the
 * form through onBack, and any other failure offers to repeat the request through onPress. Both
 * kinds of failure share Trouble for their picture and text, and TryAgain can also be used on its
 * own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Button, CustomImage, CustomText, Lottie, Press, Svg } from '@/components';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import type { Check } from './check';

interface Props {
  /** Undefined while the bank is comparing. */
  failure: Check['failure'];
  /** Goes back to the form, so that it can be corrected. */
  onBack: () => void;
  /** Sends the same data again. */
  onPress: () => unknown;
}

/** The statuses with which the bank refuses the data, so that it makes no sense to send them again. */
const EDIT_STATUS_CODE_ERROR = [400];

const Words = ({ children }: { children: string }) => (
  <CustomText {...SmallPrint} textMessage={children} textStyle={styles.words} />
);

interface TroubleProps {
  picture: ImageSourcePropType;
  /**
   * Comes from the failure's message for refused data. If it is undefined or empty, no empty line
   * is drawn, and the advice below still tells what to do.
   */
  title?: string;
  children: ReactNode;
}

/**
 * The alert role marks this as urgent for screen readers, whereas the text of the waiting
 * animation only has the role of a status.
 */
const Trouble = ({ picture, title, children }: TroubleProps) => (
  <View role="alert" style={styles.trouble}>
    <CustomImage source={picture} width={200} height={144} />
    {title ? <CustomText textMessage={title} textStyle={styles.words} /> : null}
    {children}
  </View>
);

/**
 * Offers no repetition, only the way back, since the same data would be refused again.
 */
const EditInfo = ({ messageError, onBack }: { messageError?: string; onBack: () => void }) => (
  <>
    <View style={[Common.cardContainer, styles.card]}>
      <Trouble picture={Images.cDRejected} title={messageError}>
        <Words>لطفا اطلاعات ارسالی را اصلاح کرده و درخواست احراز هویت خود را مجددا تکرار کنید.</Words>
      </Trouble>
    </View>
    <Button buttonLabel="اصلاح اطلاعات ارسالی" onSubmit={onBack} />
  </>
);

/** A request has failed. The round button repeats it. */
export const TryAgain = ({ onPress }: { onPress: () => unknown }) => (
  <>
    <View style={[Common.cardContainer, styles.card]}>
      <Trouble picture={Images.error} title="خطایی رخ داده است.">
        <Words>جهت تکرار فرآیند روی دکمه پایین کلیک کنید.</Words>
      </Trouble>
    </View>
    <Press onPress={() => void onPress()} aria-label="تلاش مجدد" style={styles.again}>
      <Svg name="Refresh" size={20} color={Colors.light} />
    </Press>
  </>
);

/** Shown while the bank compares the video with the customer's identity, and if that has failed. */
export const FinalLottie = ({ failure, onBack, onPress }: Props) => {
  if (failure) {
    // A failure without a status counts as 0, which isn't in the list, so it can be repeated. A
    // 400 thus leads to EditInfo, and a 500 or a missing status to TryAgain.
    const isRefused = EDIT_STATUS_CODE_ERROR.includes(failure.status ?? 0);
    return isRefused ? <EditInfo messageError={failure.message} onBack={onBack} /> : <TryAgain onPress={onPress} />;
  }
  // Nothing here stands for success, so the parent has to replace this view once the comparison
  // has passed.
  return (
    <View style={[Common.cardContainer, styles.card]}>
      <Lottie source={Animations.loginAuthentication} autoPlay loop lottieStyle={styles.animation} />
      <CustomText role="status" textMessage="درحال بررسی احراز هویت شما..." textStyle={styles.words} />
      <Words>تاورو در حال بررسی تطابق چهره و احراز هویت شما است.</Words>
      <Words>این فرآیند بسته به سرعت اینترنت شما ممکن است یک دقیقه به طول بیانجامد. لطفا شکیبا باشید.</Words>
    </View>
  );
};

/**
 * The radius of 22 is half of the button's 44, which makes it round. The cards take up spare
 * height through flexGrow, with their content centred.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE_AROUND.medium,
    paddingBottom: SPACE_AROUND.large,
  },
  trouble: { alignItems: 'center', gap: SPACE_AROUND.medium },
  words: { textAlign: 'center', lineHeight: 22 },
  animation: { width: 240, height: 240 },
  again: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: Colors.lightDark,
  },
});
