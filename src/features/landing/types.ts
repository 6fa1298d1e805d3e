import type { Banner } from '@/components';
import type { Id } from '@/core/types/common';

/** The texts and the picture of a page, or of one slide. */
export interface Words {
  title?: string;
  body?: string;
  /** "text/html", or plain text. */
  bodyMimeType?: string | null;
  imageUrl?: string | null;
}

export interface Slide extends Words {
  id: Id;
}

/** An announcement of the bank. Newer ones have higher ids. */
export interface LandingPage extends Banner, Words {
  id: number;
  /** "POPUP" or "MODAL"; the others aren't shown over the home screen. */
  type?: string | null;
  lottieUrl?: string | null;
  slides?: Slide[] | null;
  /** Heights of the sheet, such as "80%". */
  modal?: { snapPoint?: string[] | null } | null;
  buttonLabel?: string | null;
  hasCancelButton?: boolean | null;
  cancelButtonLabel?: string | null;
  /** If set, the button only closes the page. */
  internalFunction?: unknown;
}
