/*
 * Shows the rules of sending a gift in a full-height sheet and lets the customer go on only after
 * ticking the commitment. The tick is kept here, and dismissing the sheet clears it, so the rules
 * must be accepted anew at each opening.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonSheet, Commitment, GeneralInfoBox, HtmlRenderer, type SheetRef } from '@/components';
import { Colors } from '@/theme/colors';
import { VazirFont } from '@/theme/fonts';

interface Props {
  ref: SheetRef;
  /** HTML. */
  body?: string;
  /**
   * GiftAmountAndText dismisses the sheet in this callback, which in turn clears the tick.
   */
  onSubmitPress: () => void;
}

export const ConditionAndRulesModal = ({ ref, body, onSubmitPress }: Props) => {
  // The parent keeps this component mounted between openings, so without the reset in onDismiss an
  // old tick would leave the button enabled.
  const [isTicked, setTicked] = useState(false);
  return (
    <ButtonSheet
      sheet={ref}
      height="100%"
      title="شرایط و قوانین ارسال هدیه"
      subtitle="پس از خواندن شرایط و قوانین آن را پذیرفته و تایید کنید."
      backgroundColor={Colors.background}
      buttonLabel="تایید و ادامه"
      disabled={!isTicked}
      onButtonPress={onSubmitPress}
      onDismiss={() => setTicked(false)}
    >
      <GeneralInfoBox scale={0.9} style={styles.rules}>
        <HtmlRenderer body={body} fontFamily={VazirFont.thin} />
      </GeneralInfoBox>
      <Commitment
        text=" شرایط و ضوابط را خوانده‌ام و با آن موافقت می‌کنم."
        selected={isTicked}
        showToggleButton={({ selected }) => setTicked(selected)}
      />
    </ButtonSheet>
  );
};

const styles = StyleSheet.create({ rules: { marginBottom: 0 } });
