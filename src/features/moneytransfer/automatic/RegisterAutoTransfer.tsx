import { StyleSheet } from 'react-native';
import { Detail, FormContainer, PaymentLayout, SelectedItem, type DetailRow } from '@/components';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { sendMoney } from '@/core/net/sendMoney';
import { useAppSelector } from '@/core/statestore/store';
import { TransactionsApi } from '@/features/transactionhistory';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { ownerBeside, partyOfSource, type Party } from '../account';
import { CustomerInfo } from './CustomerInfo';
import { nameOfType } from './runs';
import { HOW_TO_CHECK, isOneTime, orderForDestination, tellRegistered } from './setup';
import { useSetupForm } from './useSetupForm';

const partyRow = (label: string, party: Party): DetailRow => ({
  key: label,
  label,
  description: party.number,
  custom: true,
  template: (
    <SelectedItem
      title2={party.title || party.fullName}
      subtitle2={ownerBeside(party)}
      number={party.number}
      type={party.contactType}
      avatarId={party.avatarId}
      logo={party.bank?.logo?.data}
      mimeType={party.bank?.logo?.mimeType}
      ground={Colors.light}
      style={styles.party}
    />
  ),
});

/** Schedules the transfer of the final check: once for a later date, or repeatedly. */
export const RegisterAutoTransfer = ({ route: { params } }: ScreenProps<'autoTransferRegister'>) => {
  const { title, defaultValues, source, destination } = params;
  const avatarId = useAppSelector((state) => state.user.avatarId);
  const form = useSetupForm({ defaultValues, oneTime: isOneTime(params) });

  const callDirectDebit = async () => {
    keyboard.dismiss();
    const values = form.check();
    if (!values) return;
    const body = orderForDestination(values, params);
    await sendMoney(TransactionsApi.createAutomaticTransfer(body), {
      howToCheck: HOW_TO_CHECK,
      opens: ROUTE_NAMES.autoTransferList,
      onAnswered: (_answer, replaceForm) => {
        replaceForm(ROUTE_NAMES.autoTransferList);
        // The list may fail to load, which would seem to be about the order.
        tellRegistered();
      },
      onUnknown: (replaceForm) => replaceForm(ROUTE_NAMES.autoTransferList),
    });
  };

  return (
    <PaymentLayout title={title} hasBack button final buttonLabel={title} onPress={callDirectDebit}>
      <Detail
        paymentData={{ title: `انتقال وجه ${nameOfType(defaultValues.hasTransferType)}` }}
        amount={defaultValues.hasAmount}
        data={[partyRow('واریز به', destination), partyRow('برداشت از ', { ...partyOfSource(source), avatarId })]}
        labelSection={0.8}
        switchButton={false}
      />
      <FormContainer style={styles.form}>
        <CustomerInfo form={form} />
      </FormContainer>
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  party: { minHeight: 44 },
  form: { marginTop: SPACE_AROUND.medium, paddingVertical: SPACE_AROUND.medium },
});
