import { NumberedList } from '@/components';

const STAGES = [
  'مشاهده و تأیید قوانین و مقررات افتتاح حساب',
  'ثبت مشخصات فردی',
  'بارگذاری تصویر کارت ملی',
  'بارگذاری تصویر امضای متقاضی',
  'ثبت اطلاعات کارت ملی و نشانی (آدرس پستی)',
  'ضبط ویدیو جهت احراز هویت',
];

export const OpeningStepsGuide = () => (
  <NumberedList title="مراحل افتتاح حساب مجازی به ترتیب زیر است:" items={STAGES} />
);
