import { useRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CustomText, DetailHeader, GeneralInfoBox, NewModalSheet, type SheetHandle } from '@/components';
import { lightenColor } from '@/core/util/colors';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { StepPage } from '../wizard/StepPage';
import { BankRules } from './BankRules';

interface Props {
  info: ReactNode;
  /** The applicant has accepted the terms. */
  onPress: () => unknown;
}

const GREY = lightenColor(Colors.shadow, 0.1);

export const InitCustomerDefinition = ({ info, onPress }: Props) => {
  const terms = useRef<SheetHandle>(null);
  return (
    <StepPage buttonLabel="تایید و شروع احراز هویت" onPress={() => terms.current?.present()}>
      <GeneralInfoBox infoColor={GREY} iconColor={Colors.lightDark} style={styles.notice}>
        <CustomText textMessage="شناسنامه و کارت ملی خود را آماده کنید." textStyle={styles.centred} />
      </GeneralInfoBox>
      {info}
      <NewModalSheet
        ref={terms}
        index={0}
        snapPoints={['90%']}
        scrollable
        indicator={false}
        style={styles.sheet}
        headerComponent={
          <DetailHeader title="قوانین افتتاح سپرده در بانک دوراوی" onClose={() => terms.current?.dismiss()} />
        }
      >
        <BankRules onPress={onPress} />
      </NewModalSheet>
    </StepPage>
  );
};

const styles = StyleSheet.create({
  notice: { marginTop: SPACE_AROUND.large, marginBottom: 0, backgroundColor: GREY },
  centred: { textAlign: 'center' },
  sheet: { backgroundColor: Colors.background },
});
