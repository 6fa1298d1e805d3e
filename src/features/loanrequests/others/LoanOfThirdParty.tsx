/*
 * Shows the inquiry form for a plain loan number, with the frequently used numbers below it.
 * Pressing one of these puts its number into the field through `fill`, which is the form's own
 * setter and skips `rule.typed`. That makes no difference here, as `BY_NUMBER` leaves the text
 * unchanged.
 */
import { TourGuideElements } from '@/components';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import { FrequentlyNumbers } from '@/features/payments';
import { LoanInquiryForm } from './LoanInquiryForm';
import { BY_NUMBER } from './loanNumber';

const { loanId, accountNumber } = TourGuideElements.loanOfThirdParty;

export const LoanOfThirdParty = () => (
  <LoanInquiryForm
    title="پرداخت تسهیلات دیگران"
    label="شماره تسهیلات"
    description="با وارد کردن شماره تسهیلات دیگران می‌توانید ابتدا آن را استعلام و قسط جاری آن را پرداخت نمایید."
    rule={BY_NUMBER}
    tour={{ loan: loanId, accountNumber }}
    renderSaved={(fill) => (
      <FrequentlyNumbers
        contactType={CONTACT_TYPE.loanOfThirdParty}
        headerTitle="تسهیلات من"
        entityName="تسهیلات"
        lookOf={({ number }) => ({ icon: 'OtherLoanColor', subtitle: number })}
        onItem={(number) => fill(number)}
      />
    )}
  />
);
