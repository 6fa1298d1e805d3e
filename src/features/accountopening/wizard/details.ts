/*
 * Holds what the wizard shows and logs for its steps, as one table keyed by step. The step bar
 * takes the icon and the short title from it, `StepInfo` takes the texts, picture and guide, and
 * `useActions` takes the analytics event. It has no say in the order of the steps, which `moves`
 * derives from `STEPS`.
 */
import type { ComponentType } from 'react';
import { eventNames } from '@/core/analytics';
import type { ValueOf } from '@/core/constants/valueOf';
import type { IconName } from '@/theme/icons';
import type { Images } from '@/theme/images';
import type { Step } from '../constants';
import { OpeningStepsGuide } from '../terms/OpeningStepsGuide';

export interface StepDetails {
  /** The title in the step bar. */
  screenTitle: string;
  /**
   * The step bar chooses the colour, so one icon serves a step whether it is done, current or
   * next.
   */
  icon: IconName;
  /** Logged when the wizard moves forward into the step. */
  analyticsEvent: ValueOf<typeof eventNames>;
  /** The title of the info box. A step with neither `title` nor `description` has no box. */
  title?: string;
  description?: string;
  /**
   * A key, not the image itself: `StepInfo` looks it up in `Images`, and a misspelt key fails the
   * type check.
   */
  source?: keyof typeof Images;
  /**
   * A component type, not an element. `StepInfo` renders it without props inside the sheet, so it
   * must not require any.
   */
  guid?: { title: string; guidComponent: ComponentType };
}

/**
 * `Record<Step, …>` makes a new step without an entry a type error, and readers index the table
 * without a check. Steps may share an event: moving forward into the video guide and then into the
 * recording logs `cdVideo` twice.
 */
export const DEFINITION_STEPS_DETAILS: Record<Step, StepDetails> = {
  STATE_OF_CUSTOMER_REGISTRATION: {
    screenTitle: 'مراحل افتتاح حساب',
    icon: 'CDConfirm',
    analyticsEvent: eventNames.cdInit,
    title: 'برای افتتاح حساب، اطلاعات با هویت شما تطابق داده می‌شود.',
    description:
      'برای بررسی صحت اطلاعات و اطمینان از هویت شما، جهت افتتاح حساب قرض‌الحسنه پس‌انداز، تاورو نیاز دارد تا با این دستگاه شما را احراز هویت کند.',
    guid: { title: 'راهنما', guidComponent: OpeningStepsGuide },
  },
  USER_IDENTIFY_INFO: { screenTitle: 'مشخصات فردی', icon: 'CDIdentity', analyticsEvent: eventNames.cdInit },
  TAKE_FRONT_CARD_PIC: {
    screenTitle: 'تصویر روی کارت ملی',
    icon: 'CDMelliFront',
    analyticsEvent: eventNames.cdCardFrontImage,
    description: 'عکس روی کارت ملی را در محیطی روشن و در داخل کادر بگیرید. دقت کنید که متن روی کارت خوانا باشد.',
    source: 'cDFrontCard',
  },
  TAKE_BACK_CARD_PIC: {
    screenTitle: 'تصویر پشت کارت ملی',
    icon: 'CDMelliBack',
    analyticsEvent: eventNames.cdCardBackImage,
    description: 'عکس پشت کارت ملی را در محیطی روشن و در داخل کادر بگیرید. دقت کنید که متن روی کارت خوانا باشد.',
    source: 'cDBackCard',
  },
  TAKE_CUSTOMER_SIGNATURE: {
    screenTitle: 'تصویر امضاء',
    icon: 'CDSignature',
    analyticsEvent: eventNames.cdSignatureImage,
    description: 'عکس امضاء را در محیطی پرنور، داخل کادر و روی صفحه سفید بگیرید، به طوری که تصویر آن کاملاً واضح باشد.',
    source: 'cDSignature',
  },
  FILLING_FORM: {
    screenTitle: 'اطلاعات متقاضی',
    icon: 'CDInformation',
    analyticsEvent: eventNames.cdFurtherUserInformation,
  },
  RECORDING_VIDEO_GUID: { screenTitle: 'راهنمای ضبط ویدئو', icon: 'CDVide', analyticsEvent: eventNames.cdVideo },
  RECORDING_VIDEO: {
    screenTitle: 'ضبط ویدیو',
    icon: 'CDVideoRecord',
    analyticsEvent: eventNames.cdVideo,
    title: 'هنگام ضبط ویدیو، متن زیر را در زمان حداقل 15 ثانیه بخوانید.',
  },
  PREVIEW_OF_CUSTOMER_DATA: {
    screenTitle: 'بررسی و تایید اطلاعات',
    icon: 'CDConfirm',
    analyticsEvent: eventNames.cdUserConfirm,
  },
  RESULT_OF_REGISTRATION: { screenTitle: 'رسید', icon: 'CDWaiting', analyticsEvent: eventNames.cdAdminCheck },
};
