import { useState, type Ref } from 'react';
import { Button, DepositSelector, FormContainer, type SheetHandle } from '@/components';
import { GiftSheet } from './GiftSheet';

interface Props {
  ref: Ref<SheetHandle>;
  /** Of this sheet and of the list of deposits. */
  modalSubtitle: string;
  inputDescription: string;
  depositTitle?: string;
  /** The sheet stays open, with its deposit, until the owner closes it. */
  onButtonPress: (accountNumber: string) => unknown;
}

/** Asks which deposit pays for a gift, or takes one in. */
export const SelectDepositModal = ({
  ref,
  modalSubtitle,
  inputDescription,
  depositTitle = 'سپرده را انتخاب کنید',
  onButtonPress,
}: Props) => {
  const [accountNumber, setAccountNumber] = useState('');
  const forget = () => setAccountNumber('');
  return (
    <GiftSheet
      ref={ref}
      snapPoints={['70%']}
      title="انتخاب سپرده"
      subtitle={modalSubtitle}
      onDismiss={forget}
      button={
        <Button buttonLabel="تایید و ادامه" disabled={!accountNumber} onSubmit={() => onButtonPress(accountNumber)} />
      }
    >
      <FormContainer>
        <DepositSelector
          sourceType="PRESENT"
          isRequiered={false}
          label="سپرده را انتخاب کنید"
          description={inputDescription}
          modalTitle={depositTitle}
          modalSubtitle={modalSubtitle}
          onDepositSelect={(deposit) => setAccountNumber(deposit.accountNumber)}
          clearDeposit={forget}
        />
      </FormContainer>
    </GiftSheet>
  );
};
