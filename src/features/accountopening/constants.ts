/*
 * Holds the vocabulary of the account opening: the names of the wizard's steps, the states of a
 * request, and the map that turns a state into the step to show. Step and Status are derived from
 * the objects, so a new entry there widens the type by itself. The map gives undefined for
 * ACCEPTED and for the card issuing states, so a caller needs its own answer for them.
 */
import type { ValueOf } from '@/core/constants/valueOf';

/** The steps of the wizard, in their order. */
export const STEPS = {
  stateOfCustomerRegistration: 'STATE_OF_CUSTOMER_REGISTRATION',
  userIdentifyInfo: 'USER_IDENTIFY_INFO',
  takeFrontCardPic: 'TAKE_FRONT_CARD_PIC',
  takeBackCardPic: 'TAKE_BACK_CARD_PIC',
  takeCustomerSignature: 'TAKE_CUSTOMER_SIGNATURE',
  fillingForm: 'FILLING_FORM',
  recordingVideoGuid: 'RECORDING_VIDEO_GUID',
  recordingVideo: 'RECORDING_VIDEO',
  previewOfCustomerData: 'PREVIEW_OF_CUSTOMER_DATA',
  resultOfRegistration: 'RESULT_OF_REGISTRATION',
} as const;

/**
 * The union of the values, such as 'FILLING_FORM', not of the keys, such as fillingForm.
 */
export type Step = ValueOf<typeof STEPS>;

/** The states of a request to become a customer. */
export const STEPS_STATUS_V2 = {
  ACCEPTED: 'ACCEPTED',
  REJECTED: 'REJECTED',
  SENT_FOR_CARD_ISSUE: 'SENT_FOR_CARD_ISSUE',
  WAITING_FOR_ADMIN_CHECK: 'WAITING_FOR_ADMIN_CHECK',
  WAITING_FOR_CARD_BACK_IMAGE: 'WAITING_FOR_CARD_BACK_IMAGE',
  WAITING_FOR_CARD_FRONT_IMAGE: 'WAITING_FOR_CARD_FRONT_IMAGE',
  WAITING_FOR_CARD_ISSUE: 'WAITING_FOR_CARD_ISSUE',
  WAITING_FOR_DELIVERY_AND_ENABLE: 'WAITING_FOR_DELIVERY_AND_ENABLE',
  WAITING_FOR_FURTHER_USER_INFORMATION: 'WAITING_FOR_FURTHER_USER_INFORMATION',
  WAITING_FOR_SIGNATURE_IMAGE: 'WAITING_FOR_SIGNATURE_IMAGE',
  WAITING_FOR_USER_CONFIRM: 'WAITING_FOR_USER_CONFIRM',
  WAITING_FOR_VIDEO: 'WAITING_FOR_VIDEO',
} as const;

export type Status = ValueOf<typeof STEPS_STATUS_V2>;

/** The states that follow an accepted request have no step of their own. */
export const MAP_STATUS_WITH_STEPS_V2: Partial<Record<Status, Step>> = {
  REJECTED: STEPS.stateOfCustomerRegistration,
  WAITING_FOR_ADMIN_CHECK: STEPS.resultOfRegistration,
  WAITING_FOR_CARD_BACK_IMAGE: STEPS.takeBackCardPic,
  WAITING_FOR_CARD_FRONT_IMAGE: STEPS.takeFrontCardPic,
  WAITING_FOR_FURTHER_USER_INFORMATION: STEPS.fillingForm,
  WAITING_FOR_SIGNATURE_IMAGE: STEPS.takeCustomerSignature,
  WAITING_FOR_USER_CONFIRM: STEPS.previewOfCustomerData,
  WAITING_FOR_VIDEO: STEPS.recordingVideoGuid,
};

/**
 * The computed keys are the values of the steps: the text for takeBackCardPic is found under
 * 'TAKE_BACK_CARD_PIC'. Steps without a camera text, such as fillingForm, have no key here.
 */
export const CAMERA_DESCRIPTION = {
  [STEPS.recordingVideo]: 'لطفاً از خود ویدیو بگیرید.',
  [STEPS.takeBackCardPic]: 'از پشت کارت ملی متقاضی عکس بگیرید.',
  [STEPS.takeCustomerSignature]: 'لطفاً از امضای خودتان عکس بگیرید.',
  [STEPS.takeFrontCardPic]: 'از روی کارت ملی متقاضی عکس بگیرید.',
} as const;
