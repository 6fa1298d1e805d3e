import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CommonInput, FormContainer, HandleDeposit, PaymentLayout } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';
import { businessWalletValidators, FIELDS } from './business';
import { useBusinessCreation } from './useCreation';

const EMPTY = { merchantName: '', posSerial: '', settlementAccount: '', taxCode: '', postalCode: '' };

type Field = { name: keyof typeof EMPTY; label: string };

/** Creates a business wallet for a card terminal whose details the merchant types. */
export const DigitalSelectWalletRegister = () => {
  const [form, setForm] = useState(EMPTY);
  const [validation, setValidation] = useState(() => businessWalletValidators.valid());
  const createWallet = useBusinessCreation();
  const set = (name: Field['name'], value: string) => setForm((before) => ({ ...before, [name]: value }));

  const submit = () => {
    const body = { ...form, merchantName: form.merchantName.trim() };
    const checked = businessWalletValidators.validate(body);
    setValidation(checked);
    return checked.isValid && createWallet(body);
  };

  const look = ({ name, label }: Field) => ({ label, description: 'توضیحات', validation: validation[name] });
  const typed = (field: Field) => ({
    ...look(field),
    hasIcon: false,
    value: form[field.name],
    onChangeText: (text: string) => set(field.name, text),
    showErrorMessage: validation[field.name].isInvalid,
  });

  return (
    <PaymentLayout title="اطلاعات تجاری" hasBack button final buttonLabel="تایید" onPress={submit}>
      <FormContainer style={styles.form}>
        <CommonInput {...typed(FIELDS.MERCHANT_NAME)} />
        <CommonInput {...typed(FIELDS.POS_SERIAL)} keyboardType="number-pad" />
        <HandleDeposit
          {...look(FIELDS.SETTLEMENT_ACCOUNT)}
          getResource
          sourceType="NORMAL_TRANSFER"
          isRequiered={false}
          getAccountNumber={(accountNumber) => set('settlementAccount', accountNumber)}
          clearDeposit={() => set('settlementAccount', '')}
        />
        <CommonInput {...typed(FIELDS.TAX_CODE)} keyboardType="number-pad" />
        <CommonInput {...typed(FIELDS.POSTAL_CODE)} keyboardType="number-pad" maxLength={FIELDS.POSTAL_CODE.length} />
      </FormContainer>
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  form: { gap: SPACE_AROUND.medium },
});
