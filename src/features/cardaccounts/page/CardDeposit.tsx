import { CopyRow } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import type { Card } from '@/core/types/card';
import { copyToClipBoard } from '@/core/util/clipboard';

/** The deposit that a card belongs to. */
export const CardDeposit = ({ accountNumber, owner }: Pick<Card, 'accountNumber' | 'owner'>) => {
  const websiteUrl = useAppSelector((state) => state.app.websiteUrl);
  return (
    <CopyRow
      title="کپی شماره سپرده"
      value={accountNumber || 'حسابی یافت نشد'}
      icon="CopyDeposit"
      onPress={
        accountNumber ? () => copyToClipBoard(accountNumber, 'شماره حساب کپی شد.', 'top', owner, websiteUrl) : undefined
      }
    />
  );
};
