/*
 * Adds four example loans to the books, each in a different state: paid up to date, one instalment
 * behind, fully repaid, and one that Sara guarantees for Reza. Dates are counted back from the
 * clock's current time, so the states hold whenever the seeding runs. The ids are exported so that
 * other code can name a particular loan.
 */
import type { Books } from '../books';
import type { Customer } from '../books/customers';
import { MONTH_MS, type Loan } from '../books/loans';

export const LOAN_IDS = {
  car: '7100000000011',
  overdue: '7100000000029',
  settled: '7100000000037',
  /** Reza's loan, for which Sara is the guarantor. */
  guaranteed: '7100000000045',
};

/**
 * The picked fields must be given, while any other loan field may be given to replace a default.
 */
type Terms = Pick<Loan, 'id' | 'title' | 'purpose' | 'months' | 'instalment'> & Partial<Loan>;

export function seedLoans({ loans, clock }: Books, sara: Customer, reza: Customer): void {
  // Terms are spread last, so they override the defaults, including the borrower.
  const grant = (monthsAgo: number, monthsPaid: number, terms: Terms) =>
    loans.push({
      borrower: sara,
      grantedAt: clock.now() - monthsAgo * MONTH_MS,
      repaid: monthsPaid * terms.instalment,
      penalty: 0,
      fee: 1_500_000,
      settlement: 'CANT_SETTLEMENT',
      contracts: [],
      ...terms,
    });

  // 14 instalments of 12,400,000 make 173,600,000 repaid, with 14 whole months passed.
  grant(14.5, 14, {
    id: LOAN_IDS.car,
    title: 'فروش اقساطی',
    purpose: 'خرید خودرو',
    months: 36,
    instalment: 12_400_000,
    settlement: 'READY_FOR_SETTLEMENT',
    contracts: ['قرارداد فروش اقساطی', 'تعهدنامه بازپرداخت'],
  });
  // Five whole months have passed but four instalments are paid, hence the penalty.
  grant(5.5, 4, {
    id: LOAN_IDS.overdue,
    title: 'مرابحه خرید کالای خانگی',
    purpose: 'لوازم خانگی',
    months: 12,
    instalment: 5_000_000,
    penalty: 250_000,
  });
  // All 24 instalments are paid, 48,000,000 in total.
  grant(30, 24, { id: LOAN_IDS.settled, title: 'قرض‌الحسنه', purpose: 'ضروری', months: 24, instalment: 2_000_000 });
  grant(8.5, 7, {
    id: LOAN_IDS.guaranteed,
    borrower: reza,
    guarantor: sara,
    title: 'جعاله',
    purpose: 'تعمیر مسکن',
    months: 24,
    instalment: 3_200_000,
    penalty: 40_000,
    contracts: ['قرارداد جعاله'],
  });
}
