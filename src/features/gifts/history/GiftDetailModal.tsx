import { useRef, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { CustomImage, FormContainer, TextButton, TitledSheet, type SheetHandle } from '@/components';
import { Colors } from '@/theme/colors';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { shareGiftCode } from '../messages';
import { AnimationGift } from '../parts/AnimationGift';
import { BarcodeHint } from '../parts/BarcodeHint';
import { GiftDetailContent } from '../parts/GiftDetailContent';
import { GiftStatus } from '../parts/GiftStatus';
import type { Gift } from '../types';
import { GiftExtraDetailModal } from './GiftExtraDetailModal';

/** A sent gift and its status. */
export const GiftDetailModal = ({ ref, details }: { ref: Ref<SheetHandle>; details: Gift }) => {
  const extra = useRef<SheetHandle>(null);
  return (
    <TitledSheet
      ref={ref}
      snapPoints={['100%']}
      title="نمایش هدیه"
      subtitle={`تاریخ صدور: ${details.createdDate ?? ''}`}
      backgroundColor={Colors.background}
    >
      <FormContainer style={styles.card}>
        <GiftStatus status={details.status} onSharePress={() => void shareGiftCode(details)} />
        <AnimationGift template={details.presentTemplate} />
        <GiftDetailContent gift={details} />
        <BarcodeHint gift={details}>کد را با دکمه «اشتراک‌گذاری» برای گیرنده بفرستید. یا روی</BarcodeHint>
        <TextButton
          label="جزئیات"
          icon="ArrowLeft"
          hasIcon={false}
          hasLeftIcon
          onPress={() => extra.current?.present()}
          style={styles.more}
        />
      </FormContainer>
      <CustomImage source={Images.giftPresent} width={200} height={120} style={styles.present} />
      <GiftExtraDetailModal ref={extra} details={details} />
    </TitledSheet>
  );
};

const styles = StyleSheet.create({
  card: { flexGrow: 1, gap: INNER_CARD_SPACE.medium },
  more: { alignSelf: 'flex-end' },
  // The picture overlaps the lower edge of the card.
  present: { alignSelf: 'center', marginTop: -66, pointerEvents: 'none' },
});
