import { numberToDebit, withoutIR } from '../account';
import { PayIdField } from '../parts/PayIdField';
import { ReasonField } from '../parts/ReasonField';
import type { FinalCheckParams } from '../types';
import { RemarksForm } from './RemarksForm';
import { isIban, REASON_MISSING, withReason, type Remarks } from './rules';
import type { useTerms } from './useTerms';

interface Props extends ReturnType<typeof useTerms> {
  params: FinalCheckParams;
  payId: string;
  onPayIdChange: (payId: string) => void;
  remarks: Remarks;
  onChange: (remarks: Remarks) => void;
  showsReasonError: boolean;
}

/** The form for a transfer from a deposit. */
export const DepositTransfer = ({
  params: { amount, source, destination, payIdLength },
  reasons,
  typeLabel,
  needsReason,
  showsReasonError,
  payId,
  onPayIdChange,
  remarks,
  onChange,
}: Props) => {
  const number = isIban(destination) ? `IR${withoutIR(destination.number)}` : destination.number;
  const name = destination.title || destination.fullName || '';
  const way = typeLabel && ` از طریق انتقال ${typeLabel}`;
  return (
    <RemarksForm
      amount={amount}
      route={`از سپرده ${numberToDebit(source)} به ${number} ${name}${way}`}
      remarks={remarks}
      onChange={onChange}
      descriptionLength={100}
      descriptionLines={3}
    >
      <PayIdField value={payId} onChange={onPayIdChange} payIdLength={payIdLength} />
      <ReasonField
        label="موضوع پرداخت (بابت)"
        sheetTitle="موضوع پرداخت(بابت)"
        reasons={reasons}
        reason={remarks.reason}
        onChange={(reason) => onChange(withReason(remarks, reason, reasons))}
        isRequiered={needsReason}
        error={showsReasonError ? REASON_MISSING : undefined}
        pressBehavior="none"
      />
    </RemarksForm>
  );
};
