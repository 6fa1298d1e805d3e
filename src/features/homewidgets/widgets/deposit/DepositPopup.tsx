import { useCallback, useEffect } from 'react';
import { DetailsPopup, Modal } from '@/components';
import { DEPOSIT_COPY_ACTIONS, DEPOSIT_MAIN_ACTIONS, DepositsApi, describeDeposit } from '@/features/depositaccounts';
import { getDepositDetails } from '@/core/statestore/deposit/actions';
import { useAppDispatch } from '@/core/statestore/store';
import type { DepositDetail } from '@/core/types/deposit';
import { useLoad } from '@/core/hooks/useLoad';
import { useCloseIfMissing } from '../useCloseIfMissing';
import { usePopupProps } from '../usePopupProps';

interface Props {
  accountNumber: string;
  onDetails: (accountNumber: string) => void;
  onClose: () => void;
}

const ACTIONS = {
  main: DEPOSIT_MAIN_ACTIONS,
  copies: DEPOSIT_COPY_ACTIONS,
  star: DepositsApi.addDepositToFavorite,
};

const Loaded = ({ deposit, onDetails, onClose }: Omit<Props, 'accountNumber'> & { deposit: DepositDetail }) => (
  <DetailsPopup
    {...usePopupProps(deposit, ACTIONS, onClose)}
    title={deposit.accountNumber}
    subtitle={describeDeposit(deposit)}
    onDetailsPress={() => onDetails(deposit.accountNumber)}
    deposit="این سپرده"
    accountNumber={deposit.accountNumber}
  />
);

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
