/*
 * Turns the user record into the labelled rows of the profile card, leaving out the row for cif
 * when it is empty.
 */
import type { UserRecord } from '@/core/types/user';
import type { IconName } from '@/theme/icons';

interface InfoRow {
  label: string;
  value?: string | number | null;
  /**
   * Serves as the React key too, so no two rows may share an icon.
   */
  icon: IconName;
}

type Facts = Pick<UserRecord, 'cif' | 'nationalCode' | 'foreignId' | 'phoneNumber'>;

export const infoRows = ({ cif, nationalCode, foreignId, phoneNumber }: Facts): InfoRow[] => [
  ...(cif ? [{ label: 'شماره مشتری بانک دوراوی', value: cif, icon: 'Ticket' } as const] : []),
  { label: foreignId ? 'کد اتباع' : 'کدملی', value: nationalCode || foreignId, icon: 'Profile' },
  { label: 'شماره تلفن', value: phoneNumber, icon: 'Mobile' },
];
