import type { ComponentProps } from 'react';
import { CustomText } from '@/components/text/CustomText';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import { findTypeOfNumber, formatNumber } from '@/core/util/accountNumbers';

interface Props extends Omit<ComponentProps<typeof CustomText>, 'textMessage' | 'children' | 'writingDirection'> {
  number: string;
  /** The kind of account. Without it, the kind is recognised from the number. */
  type?: string;
}

const TYPE_OF_KIND = {
  card: CONTACT_TYPE.card,
  shaba: CONTACT_TYPE.iban,
  deposit: undefined,
  digitalRial: undefined,
} as const;

export const writtenNumber = (number: string, type?: string) => {
  const spelt = /^ir/i.test(number) ? number.toUpperCase() : number;
  const kind = findTypeOfNumber(spelt);
  return formatNumber(type ?? (kind && TYPE_OF_KIND[kind]), spelt);
};

/** The number of a card or an account, read from left to right; a card's in four groups. */
export const AccountNumber = ({ number, type, ...text }: Props) => (
  // Two spaces, because one is too narrow to separate the groups.
  <CustomText {...text} textMessage={writtenNumber(number, type).replaceAll(' ', '  ')} writingDirection="ltr" />
);
