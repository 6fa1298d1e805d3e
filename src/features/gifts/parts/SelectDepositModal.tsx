import { useState } from 'react';
import { ButtonSheet, DepositSelector, FormContainer, type SheetRef } from '@/components';
import { Colors } from '@/theme/colors';

interface Props {
  ref: SheetRef;
  /** The subtitle of this sheet and of the list of deposits. */
  modalSubtitle: string;
  inputDescription: string;
  depositTitle?: string;
  /** The sheet stays open, and keeps its deposit, until the parent closes it. */
  onButtonPress: (accountNumber: string) => unknown;
}

/** Asks which deposit pays for a gift, or receives one. */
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
    <ButtonSheet
      sheet={ref}
      height="70%"
      title="انتخاب سپرده"
      subtitle={modalSubtitle}
      backgroundColor={Colors.background}
      final
      buttonLabel="تایید و ادامه"
      disabled={!accountNumber}
      onButtonPress={() => onButtonPress(accountNumber)}
      onDismiss={forget}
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
    </ButtonSheet>
  );
};
