import { Details, FormContainer, GeneralInfoBox, PaymentLayout } from '@/components';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { Redirect } from '../Redirect';
import { bodyOfDetails } from './business';
import { useBusinessCreation } from './useCreation';

export const DigitalRialWalletRegisterBusiness = ({ route }: ScreenProps<'digitalRialWalletBusinessRegister'>) => {
  const details = route.params?.terminalDetails ?? [];
  const body = bodyOfDetails(details);
  const [createWallet, isCreating] = useBusinessCreation();

  if (!body.posSerial) return <Redirect to={ROUTE_NAMES.terminals} />;
  return (
    <PaymentLayout
      title="اطلاعات تجاری"
      hasBack
      button
      buttonLabel="تایید"
      onPress={() => createWallet(body)}
      loading={isCreating}
    >
      <GeneralInfoBox scale={0.9} message="توضیحات" />
      <FormContainer>
        <Details details={details} />
      </FormContainer>
    </PaymentLayout>
  );
};
