/*
 * Sample states for the notice bar, which differ in what the bar is given: a link, a close button,
 * a title alone, or children in place of the title and description.
 */
import { CustomText } from '@/components/text/CustomText';
import { FontSize } from '@/theme/fonts';
import { HotBar } from './HotBar';

/**
 * Passed explicitly because a pressable `HotBar` without `onPress` falls back to navigating to the
 * change-number page.
 */
const doNothing = () => undefined;

/**
 * None of the states sets `checkDay`, so they appear at once without reading storage.
 */
export const states = {
  'with a link': () => (
    <HotBar
      title="در حال حاضر شما حق برداشت از این سپرده را ندارید."
      description="برای ایجاد حق برداشت روی لینک کلیک کنید."
      subTitle="ایجاد حق برداشت"
      pressable
      onPress={doNothing}
    />
  ),
  'can be closed': () => (
    <HotBar
      title="شماره موبایل شما با کد ملی همخوانی ندارد"
      description="برای استفاده از همه خدمات، شماره‌ای را ثبت کنید که به نام خودتان است."
      hasAction
      pressable
      onPress={doNothing}
    />
  ),
  'a single line': () => <HotBar iconName="Danger" title="بسته پیامکی قبلی شما منقضی شده‌است." />,
  'its own text': () => (
    <HotBar iconName="BlueInfo">
      <CustomText textMessage="قیمت صدور و ابطال هر روز ساعت ۱۷ به‌روز می‌شود." fontSize={FontSize.xSmall} />
    </HotBar>
  ),
};
