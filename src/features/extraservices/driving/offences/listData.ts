import type { DetailRow } from '@/components';
import { miladitoShamsi } from '@/core/util/dates';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { recordsIn } from '@/core/util/records';
import type { CarInfo, Offences } from '../api';
import { OFFENCE_ICON } from '../constants';

const generateTotalData = ({ bills, totalAmount }: Offences): { amount: number; details: [DetailRow, DetailRow] } => ({
  amount: totalAmount || 0,
  details: [
    { key: 'data_1', label: 'تعداد خلافی', description: String(recordsIn(bills).length) },
    { key: 'data_2', label: 'تاریخ استعلام', description: miladitoShamsi(Date.now(), 'jYYYY/jM/jD') },
  ],
});

const generateListData = ({ bills }: Offences) =>
  recordsIn(bills).map(
    (bill) =>
      ({
        title: bill.type,
        subtitle: bill.date,
        description: bill.price ? wordifyRialsInTomans(bill.price) : undefined,
        amount: bill.price,
        icon: OFFENCE_ICON,
        details: bill,
      }) as const,
  );

export interface OffenceListParams {
  totalOffences: ReturnType<typeof generateTotalData>;
  lists: ReturnType<typeof generateListData>;
  userCarInfo: CarInfo & { plateNumber: string };
}

/** The parameters with which the list is opened. */
export const offenceListOf = (answer: Offences, userCarInfo: OffenceListParams['userCarInfo']): OffenceListParams => ({
  totalOffences: generateTotalData(answer),
  lists: generateListData(answer),
  userCarInfo,
});
