import type { UserRecord } from '@/core/types/user';
import { persianNumberToEnglish } from '@/core/util/digits';

const REQUEST = 'درخواست احراز هویت جهت استفاده از تاورو را دارم.';

const sentenceOf = ({ firstName, lastName, nationalCode, foreignId }: UserRecord) =>
  ['اینجانب', firstName, lastName, 'به کدملی', nationalCode || foreignId, REQUEST].filter(Boolean).join(' ');

/** What the check needs to know of the customer. Until the bank has told it, everything is asked for. */
export const customerOf = (user: UserRecord | undefined) => ({
  /** The sentence to read in the video. */
  speech: user ? user.videoMessage || sentenceOf(user) : `اینجانب ${REQUEST}`,
  birthDate: persianNumberToEnglish(user?.formattedBirthdate ?? ''),
  /** The bank also wants the card's serial and the birth date. */
  needsCardData: user ? user.fastAuthenticationCardDataRequired === true : true,
  permissions: user?.permissions ?? [],
});
