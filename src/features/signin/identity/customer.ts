import type { UserRecord } from '@/core/types/user';
import { persianNumberToEnglish } from '@/core/util/digits';

const REQUEST = 'درخواست احراز هویت جهت استفاده از تاورو را دارم.';

const sentenceOf = ({ firstName, lastName, nationalCode, foreignId }: UserRecord) =>
  ['اینجانب', firstName, lastName, 'به کدملی', nationalCode || foreignId, REQUEST].filter(Boolean).join(' ');

/** What the identity check needs to know about the customer. Until the bank has sent it, all fields are asked for. */
export const customerOf = (user: UserRecord | undefined) => ({
  /** The sentence to read in the video. */
  speech: user ? user.videoMessage || sentenceOf(user) : `اینجانب ${REQUEST}`,
  birthDate: persianNumberToEnglish(user?.formattedBirthdate ?? ''),
  /** Whether the bank also needs the card's serial number and the birth date. */
  needsCardData: user ? user.fastAuthenticationCardDataRequired === true : true,
  permissions: user?.permissions ?? [],
});
