import { BillDirectDebitDetail } from './BillDirectDebitDetail';
import { DirectDebitAfterPayment } from './DirectDebitAfterPayment';

export const states = {
  'after a bill': () => <DirectDebitAfterPayment directDebit />,
  'after a transfer': () => (
    <DirectDebitAfterPayment
      directDebit
      type="automatic-transfer"
      defaultValues={{ hasAmount: 2_500_000, hasSource: '0100000000001', hasTransferType: 'NORMAL' }}
    />
  ),
  disabled: () => <DirectDebitAfterPayment directDebit disabled />,
  'set up': () => (
    <BillDirectDebitDetail
      detail={{ startDate: '1405/1/15', expiredDate: '1405/12/15', money: '2٬500٬000' }}
      onPress={() => {}}
    />
  ),
};
