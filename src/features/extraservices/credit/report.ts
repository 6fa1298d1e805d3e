import type { UserRecord } from '@/core/types/user';
import type { CreditReport } from './api';

/** The lowest score of each grade, from the best down. */
const BANDS = [
  [680, 'A1'],
  [660, 'A2'],
  [640, 'A3'],
  [620, 'B1'],
  [600, 'B2'],
  [580, 'B3'],
  [560, 'C1'],
  [540, 'C2'],
  [520, 'C3'],
  [500, 'D1'],
  [480, 'D2'],
  [460, 'D3'],
  [440, 'E1'],
  [420, 'E2'],
  [0, 'E3'],
] as const;
const HIGHEST = 900;

export const scoreOf = (report?: CreditReport) => {
  const text = String(report?.getGeneratedReportV2DTO?.score?.Score?._text ?? '').trim();
  // An empty text would be the number 0, which is the worst grade.
  return text === '' || Number.isNaN(Number(text)) ? undefined : Number(text);
};

/** A score outside the table has no grade. Neither has a fraction between two grades, such as 679.5. */
export const calculateScore = (score?: number) =>
  BANDS.find(([lowest], position) => {
    const highest = (BANDS[position - 1]?.[0] ?? HIGHEST + 1) - 1;
    return score !== undefined && score >= lowest && score <= highest;
  })?.[1];

export const identityRows = (customer: UserRecord, { user }: CreditReport = {}) => [
  { name: 'نام و نام خانوادگی', value: [customer.firstName, customer.lastName].filter(Boolean).join('  ') },
  { name: 'نام پدر', value: customer.fatherName },
  { name: 'جنسیت', value: user?.gender && (user.gender === 'MALE' ? 'مرد' : 'خانوم') },
  { name: 'کدملی', value: customer.nationalCode },
  { name: 'محل تولد', value: user?.birthPlace },
  { name: 'وضعیت تاهل', value: user?.marital && (user.marital === 'SINGLE' ? 'مجرد' : 'متاهل') },
];
