import type { Id } from '@/core/types/common';
import type { FormFile } from '@/platform/files/types';

/** Days are Jalali: "1370/01/05". */
export interface ApplicantInformation {
  firstName?: string | null;
  lastName?: string | null;
  birthDate?: string | null;
  fatherName?: string | null;
  postalCode?: string | null;
  address?: string | null;
  married?: boolean | null;
  serialNumber?: string | null;
  issueDate?: string | null;
  gender?: string | null;
  /** The sentence to read in the video. */
  videoMessage?: string | null;
}

export interface Rejection {
  reason?: string;
  /** The state that names the rejected part. */
  step?: string;
}

export interface StepAnswer {
  status?: string | null;
  nationalCode?: string | null;
  phoneNumber?: string | null;
  information?: ApplicantInformation | null;
  rejectInformation?: Rejection[] | null;
  postalCode?: string | null;
  serialNumber?: string | null;
}

/** A request to become a customer, with the ids of the files that the bank holds for it. */
export interface CustomerRequest extends StepAnswer {
  frontCardId?: Id | null;
  backCardId?: Id | null;
  signatureImageId?: Id | null;
  videoId?: Id | null;
}

export interface IdentityBody {
  identityNumber: string;
  birthDate: string;
}

export interface ApplicantBody {
  serialNumber?: string | null;
  postalCode?: string | null;
  issueDate?: string | null;
  /** `province` and `birthLocation` are names, not ids. */
  province?: string;
  birthLocation?: string;
  occupation?: Id;
  married: boolean;
  depositGroup: string | null;
  gender?: string;
}

export interface PostalAddress {
  province?: string | null;
  townShip?: string | null;
  street?: string | null;
  street2?: string | null;
  houseNumber?: string | number | null;
  floor?: string | number | null;
}

/** A picture or a video, on the device or at the bank. */
export interface MediaItem {
  uri: string;
  /** A MIME type. */
  type: string;
}

export interface DrawnSignature extends MediaItem {
  fileBase64: string;
}

export type Capture = FormFile | DrawnSignature;

/** "refused": the bank won't accept this, so it makes no sense to send it again. */
export type Outcome = 'done' | 'refused' | 'failed';
