/*
 * Makes up traffic offences with payable bills for a number plate, and saves a car for Sara.
 * Offences aren't stored: they are computed from the plate and the time at each call, so a plate
 * keeps its bill ids while the dates move along with `now`.
 */
import type { Books } from '../books';
import { paymentIdFor, withCheckDigit } from '../books/bills';
import { HOUR_MS } from '../books/clock';
import type { Customer } from '../books/customers';
import { savedOf } from '../books/saved';
import { longDate } from '../views/persian';

const OFFENCES = [
  {
    type: 'سرعت غیرمجاز',
    description: 'تجاوز از سرعت مجاز تا ۳۰ کیلومتر در ساعت',
    location: 'تهران، بزرگراه همت، غرب به شرق',
    price: 2_100_000,
    hoursAgo: 221,
  },
  {
    type: 'توقف ممنوع',
    description: 'توقف در محل ایستادن ممنوع',
    location: 'تهران، خیابان ولیعصر',
    price: 900_000,
    hoursAgo: 818,
  },
  { type: 'نبستن کمربند ایمنی', description: 'نبستن کمربند ایمنی', location: '', price: 600_000, hoursAgo: 1707 },
];

/** The traffic offences of a number plate. A plate whose three digits end in 0 has none. */
export const offencesOf = (plateNumber: string, now: number) =>
  (plateNumber[6] === '0' ? [] : OFFENCES).map(({ hoursAgo, ...offence }, index) => {
    // The position leads the number, which keeps the bills of one plate apart: the first offence
    // of 471586222 gives 147158622228 before the check digit.
    const billId = withCheckDigit(`${index + 1}${plateNumber}28`);
    // The payment id is derived from the finished bill id and the price, so it has to come second.
    const paymentId = paymentIdFor(billId, offence.price, index + 1);
    return { ...offence, id: index + 1, date: longDate(now - hoursAgo * HOUR_MS), billId, paymentId };
  });

export function seedDriving({ ledger }: Books, sara: Customer): void {
  const { nationalCode, phoneNumber } = sara;
  const plateNumber = '471586222';
  // Sara's deposits must be opened before this runs, or `depositId` is undefined.
  const data = { plateNumber, nationalCode, phoneNumber, depositId: ledger.accountsOf(sara)[0]?.id };
  savedOf(sara).push({ id: 561, title: 'ماشین خودم', contactType: 'DRIVING_OFFENSE', number: plateNumber, data });
}
