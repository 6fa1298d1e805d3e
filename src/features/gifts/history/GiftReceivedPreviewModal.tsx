import { useState, type Ref } from 'react';
import { TitledSheet, type SheetHandle } from '@/components';
import { BOUNCE, Celebration, OpenedGift } from '../parts/OpenedGift';
import type { Gift } from '../types';

export const GiftReceivedPreviewModal = ({ ref, details }: { ref: Ref<SheetHandle>; details: Gift }) => {
  const [hasArrived, setArrived] = useState(false);
  return (
    <TitledSheet
      ref={ref}
      snapPoints={['95%']}
      title="جزئیات هدیه"
      subtitle={`تاریخ دریافت هدیه: ${details.formattedActivationDate || 'نامشخص'}`}
      backDropBlur
      animationConfigs={hasArrived ? undefined : BOUNCE}
      onChange={() => setArrived(true)}
      onDismiss={() => setArrived(false)}
    >
      <OpenedGift gift={details} gifTimeOut={1100} />
      <Celebration />
    </TitledSheet>
  );
};
