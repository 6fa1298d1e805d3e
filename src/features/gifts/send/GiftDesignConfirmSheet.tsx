/*
 * Previews the pressed design in a sheet and hands it to onSubmitPress when the customer confirms
 * it.
 */
import { ButtonSheet, type SheetRef } from '@/components';
import { AnimationGift } from '../parts/AnimationGift';
import type { GiftTemplate } from '../types';

interface Props {
  ref: SheetRef;
  /**
   * Undefined until a design has been pressed; the sheet's button does nothing then.
   */
  design: GiftTemplate | undefined;
  onSubmitPress: (design: GiftTemplate) => void;
}

export const GiftDesignConfirmSheet = ({ ref, design, onSubmitPress }: Props) => (
  <ButtonSheet
    sheet={ref}
    height="80%"
    title="همین طرح را انتخاب می‌کنید؟"
    buttonLabel="تایید و ادامه"
    onButtonPress={() => design && onSubmitPress(design)}
  >
    <AnimationGift template={design} />
  </ButtonSheet>
);
