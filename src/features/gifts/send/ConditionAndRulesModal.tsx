import { useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { Button, Commitment, GeneralInfoBox, HtmlRenderer, type SheetHandle } from '@/components';
import { VazirFont } from '@/theme/fonts';
import { GiftSheet } from '../parts/GiftSheet';

interface Props {
  ref: Ref<SheetHandle>;
  /** HTML. */
  body?: string;
  onSubmitPress: () => void;
}

export const ConditionAndRulesModal = ({ ref, body, onSubmitPress }: Props) => {
  const [isTicked, setTicked] = useState(false);
  return (
    <GiftSheet
      ref={ref}
      snapPoints={['100%']}
      title="شرایط و قوانین ارسال هدیه"
      subtitle="پس از خواندن شرایط و قوانین آن را پذیرفته و تایید کنید."
      onDismiss={() => setTicked(false)}
      button={<Button buttonLabel="تایید و ادامه" disabled={!isTicked} onSubmit={onSubmitPress} />}
    >
      <GeneralInfoBox scale={0.9} style={styles.rules}>
        <HtmlRenderer body={body} fontFamily={VazirFont.thin} />
      </GeneralInfoBox>
      <Commitment
        text=" شرایط و ضوابط را خوانده‌ام و با آن موافقت می‌کنم."
        selected={isTicked}
        showToggleButton={({ selected }) => setTicked(selected)}
      />
    </GiftSheet>
  );
};

const styles = StyleSheet.create({ rules: { marginBottom: 0 } });
