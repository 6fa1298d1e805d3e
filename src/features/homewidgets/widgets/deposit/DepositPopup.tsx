import { useCallback, useEffect } from 'react';
import { DetailsPopup, Modal } from '@/components';
import { DepositsApi, describeDeposit } from '@/features/depositaccounts';
import { getDepositDetails } from '@/core/statestore/deposit/actions';
import { useAppDispatch } from '@/core/statestore/store';
import type { DepositDetail } from '@/core/types/deposit';
import { useLoad } from '@/core/hooks/useLoad';
import { useCloseIfMissing } from '../useCloseIfMissing';
import { useDepositActions } from './useDepositActions';

interface Props {
  accountNumber: string;
  onDetails: (accountNumber: string) => void;
  onClose: () => void;
}

const Loaded = ({ deposit, onDetails, onClose }: Omit<Props, 'accountNumber'> & { deposit: DepositDetail }) => {
  const { main, copies } = useDepositActions(deposit, onClose);
  const { accountNumber, branch } = deposit;
  return (
    <DetailsPopup
      hasDetails
      title={accountNumber}
      subtitle={describeDeposit(deposit)}
      balance={deposit.currentBalance}
      shaba={deposit.shaba}
      branchName={branch?.name}
      branchCode={branch?.code}
      onDetailsPress={() => onDetails(accountNumber)}
      mainActions={main}
      secondaryAction={copies}
      deposit="این سپرده"
      accountNumber={accountNumber}
      favorite={deposit.favorite}
    />
  );
};

/** A deposit's details and actions. */
export const DepositPopup = ({ accountNumber, onDetails, onClose }: Props) => {
  const dispatch = useAppDispatch();
  const load = useCallback(async () => (await DepositsApi.getDepositDetails(accountNumber)).data, [accountNumber]);
  const { data, loading, failed } = useLoad(load);
  const deposit = data?.accountNumber ? data : undefined;
  useEffect(() => {
    if (deposit) dispatch(getDepositDetails(deposit));
  }, [deposit, dispatch]);
  useCloseIfMissing(deposit, { loading, failed }, onClose);
  return (
    <Modal
      modalVisible
      accessibilityLabel="جزئیات سپرده"
      onScreen
      onRequestClose={onClose}
      content={
        deposit ? <Loaded deposit={deposit} onDetails={onDetails} onClose={onClose} /> : <DetailsPopup loading />
      }
    />
  );
};
