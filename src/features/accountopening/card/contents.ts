/*
 * Maps the state of an account opening request to the texts, picture and button of a card. The
 * keys are the request states plus INIT and DEPOSIT_JOINT, which aren't among them. The map is
 * partial, so a lookup can give undefined and the caller has to handle that. Entries share one
 * subtitle and one button label where they can; the others spell out their own.
 */
import type { Images } from '@/theme/images';
import type { Status } from '../constants';

export interface CardContent {
  title: string;
  subtitle?: string;
  /**
   * A key of Images, not the picture itself, so a misspelt name doesn't compile. ACCEPTED has
   * none, so the card must also work without a picture.
   */
  image?: keyof typeof Images;
  buttonLabel: string;
}

const subtitle =
  'پس از احراز هویت و افتتاح حساب قرض‌الحسنه پس‌انداز می‌توانید کد معرف خود را وارد کرده و جایزه دریافت کنید. ';
const buttonLabel = 'ادامه فرایند احراز هویت';

/**
 * `as const` keeps image as the literal 'cDFrontCard'. Widened to string, it would no longer fit
 * the key type in CardContent.
 */
const CARD_PHOTO = {
  title: 'در انتظار آپلود تصویر روی کارت ملی',
  subtitle,
  image: 'cDFrontCard',
  buttonLabel,
} as const;

/** The states in which a bank card is being issued have no entry. */
export const CONTENT_STEP_CUSTOMER_DEFINITION: Partial<Record<Status | 'INIT' | 'DEPOSIT_JOINT', CardContent>> = {
  INIT: {
    title: 'با افتتاح حساب غیرحضوری، مشتری بانک دوراوی شوید.',
    subtitle,
    image: 'cDInit',
    buttonLabel: 'شروع احراز هویت',
  },
  WAITING_FOR_CARD_FRONT_IMAGE: CARD_PHOTO,
  WAITING_FOR_CARD_BACK_IMAGE: CARD_PHOTO,
  WAITING_FOR_SIGNATURE_IMAGE: { title: 'در انتظار تصویر امضا', subtitle, image: 'cDSignature', buttonLabel },
  WAITING_FOR_FURTHER_USER_INFORMATION: {
    title: 'در انتظار تکمیل اطلاعات کاربر',
    subtitle,
    image: 'cDForm',
    buttonLabel,
  },
  WAITING_FOR_VIDEO: { title: 'در انتظار ضبط ویدئو', subtitle, image: 'cDRecordingVideo', buttonLabel },
  WAITING_FOR_USER_CONFIRM: { title: 'در انتظار تایید نهایی', subtitle, image: 'cDResult', buttonLabel },
  WAITING_FOR_ADMIN_CHECK: {
    title: 'در انتظار تایید کارشناس',
    subtitle:
      'مشتری گرامی، درخواست شما با موفقیت ثبت گردید و در اولین روز کاری آتی، توسط همکاران مورد بررسی و اقدام قرار می‌گیرد.پس از احراز هویت و افتتاح حساب می‌توانید کد معرف خود را وارد و جایزه دریافت کنید.',
    image: 'cDResult',
    buttonLabel: 'جزئیات فرایند احراز هویت',
  },
  ACCEPTED: { title: 'مشاهده رسید', subtitle, buttonLabel },
  REJECTED: { title: 'درخواست رد شده', image: 'cDRejected', buttonLabel },
  DEPOSIT_JOINT: {
    title: 'افتتاح سپرده',
    subtitle: 'افتتاح حساب قرض‌الحسنه پس‌انداز می‌توانید کد معرف خود را وارد کرده و جایزه دریافت کنید. ',
    image: 'cDInit',
    buttonLabel: 'افتتاح سپرده',
  },
};
