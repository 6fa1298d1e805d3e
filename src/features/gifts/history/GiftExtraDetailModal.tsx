import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { CustomText, Details, FormContainer, TitledSheet, type SheetHandle } from '@/components';
import { miladitoShamsi } from '@/core/util/dates';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import type { Gift } from '../types';

const dateOf = (seconds: number | null | undefined) =>
  seconds ? miladitoShamsi(seconds * 1000, 'dddd jD jMMMM jYYYY HH:mm') : undefined;

export const GiftExtraDetailModal = ({ ref, details }: { ref: Ref<SheetHandle>; details: Gift }) => (
  <TitledSheet ref={ref} snapPoints={['80%']} title="جزئیات هدیه دیجیتال" backgroundColor={Colors.background}>
    <FormContainer style={styles.card}>
      <CustomText textMessage={details.presentText ?? ''} color={Colors.lightDark} fontSize={FontSize.medium} />
      <Details
        titleFlex={2}
        details={[
          { name: 'سپرده برداشت', value: details.senderAccountNumber },
          { name: 'شماره موبایل گیرنده', value: details.presentReceiverPhoneNumber },
          { name: 'تاریخ صدور', value: details.createdDate },
          { name: 'تاریخ انقضا', value: dateOf(details.expirationDate) },
          { name: 'تاریخ دریافت هدیه', value: dateOf(details.activationDate) },
        ]}
      />
    </FormContainer>
  </TitledSheet>
);

const styles = StyleSheet.create({ card: { gap: INNER_CARD_SPACE.large } });
