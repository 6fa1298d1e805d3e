/*
 * Hands a fixed title and a list of rules, by default the ones below, to a numbered list.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { NumberedList } from '@/components/list/NumberedList';

/**
 * Their order here is the order in which the list receives them.
 */
export const VIDEO_RULES = [
  'هنگام فیلمبرداری گوشی را مقابل صورت و روبه‌روی چشمانتان قرار دهید.',
  'صورت خود را با ماسک، عینک، شال و… نپوشانید.',
  'صورت فرد در نور محیط باید کاملاً واضح باشد.',
  'گردی صورت باید به‌طور کامل مشخص باشد.',
  'در محیطی ساکت و آرام فیلم ضبط شود.',
  'در فیلم، تنها متقاضی، حین احراز هویت در تصویر حضور داشته باشد',
  'نباید از تصویر مانیتور فیلم گرفته شود و متقاضی باید جلوی دوربین حضور داشته باشد.',
  'دوربین موبایل باید حداقل کیفیت لازم را برای فیلمبرداری داشته باشد.',
  'رعایت مقررات جمهوری اسلامی برای پوشش عمومی ضروری است.',
];

interface Props {
  /**
   * Replaces the default rules rather than adding to them. An empty array stays empty, since the
   * default is for undefined.
   */
  rules?: readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** The rules for the video of oneself that the identity check needs. */
export const VideoRules = ({ rules = VIDEO_RULES, style }: Props) => (
  <NumberedList title="قوانین ضبط ویدئو" items={rules} style={style} />
);
