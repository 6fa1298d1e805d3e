/*
 * Shows the same inquiry form for an IBAN: `BY_IBAN` adds the prefix, checks the format and takes
 * the loan's number from the last 13 characters.
 */
import { TourGuideElements } from '@/components';
import { LoanInquiryForm } from './LoanInquiryForm';
import { BY_IBAN } from './loanNumber';

const { sheba, accountNumber } = TourGuideElements.loanWithSheba;

export const LoanWithSheba = () => (
  <LoanInquiryForm
    title="بازپرداخت تسهیلات با شماره شبا"
    label="شماره شبا"
    description="با وارد کردن شماره شبا تسهیلات دوراوی، می‌توانید ابتدا آن را استعلام و قسط جاری آن را پرداخت نمایید."
    rule={BY_IBAN}
    tour={{ loan: sheba, accountNumber }}
  />
);
