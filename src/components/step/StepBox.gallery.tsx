/*
 * Shows a step with a picture, a later step, a passed one without a picture, and one without
 * props, which falls back to number 1.
 */
import { Images } from '@/theme/images';
import { StepBox } from './StepBox';

export const states = {
  'with a picture': () => <StepBox title="ضبط ویدئو از چهره متقاضی" source={Images.video} height={51} />,
  'a later one': () => (
    <StepBox stepNumber={2} title="تکمیل اطلاعات یا عکس از پشت کارت ملی" source={Images.cards} height={51} />
  ),
  passed: () => <StepBox stepNumber={3} title="بارگذاری مدارک" isPassed />,
  'only a number': () => <StepBox />,
};
