import { useRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CustomText, GeneralInfoBox, TitledSheet, type SheetHandle } from '@/components';
import { lightenColor } from '@/core/util/colors';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { Rejections } from '../preview/Preview';
import type { CustomerRequest } from '../types';
import { StepPage } from '../wizard/StepPage';
import { BankRules } from './BankRules';

interface Props {
  request: CustomerRequest;
  info: ReactNode;
  /** The applicant has accepted the terms. */
  onPress: () => unknown;
}

const GREY = lightenColor(Colors.shadow, 0.1);

export const InitCustomerDefinition = ({ request, info, onPress }: Props) => {
  const terms = useRef<SheetHandle>(null);
  return (
    <StepPage buttonLabel="تایید و شروع احراز هویت" onPress={() => terms.current?.present()}>
      <Rejections request={request} />
      <GeneralInfoBox infoColor={GREY} iconColor={Colors.lightDark} style={styles.notice}>
        <CustomText textMessage="شناسنامه و کارت ملی خود را آماده کنید." centred />
      </GeneralInfoBox>
      {info}
      <TitledSheet
        ref={terms}
        title="قوانین افتتاح سپرده در بانک دوراوی"
        snapPoints={['90%']}
        backgroundColor={Colors.background}
      >
        <BankRules onPress={onPress} />
      </TitledSheet>
    </StepPage>
  );
};

const styles = StyleSheet.create({
  notice: { marginTop: SPACE_AROUND.large, marginBottom: 0, backgroundColor: GREY },
});
