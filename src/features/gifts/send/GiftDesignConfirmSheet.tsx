import type { Ref } from 'react';
import { Button, type SheetHandle } from '@/components';
import { Colors } from '@/theme/colors';
import { AnimationGift } from '../parts/AnimationGift';
import { GiftSheet } from '../parts/GiftSheet';
import type { GiftTemplate } from '../types';

interface Props {
  ref: Ref<SheetHandle>;
  design: GiftTemplate | undefined;
  onSubmitPress: (design: GiftTemplate) => void;
}

export const GiftDesignConfirmSheet = ({ ref, design, onSubmitPress }: Props) => (
  <GiftSheet
    ref={ref}
    snapPoints={['80%']}
    title="همین طرح را انتخاب می‌کنید؟"
    backgroundColor={Colors.light}
    button={<Button buttonLabel="تایید و ادامه" onSubmit={() => design && onSubmitPress(design)} />}
  >
    <AnimationGift template={design} />
  </GiftSheet>
);
