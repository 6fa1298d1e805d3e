import { Details, FormContainer, GeneralInfoBox, PaymentLayout } from '@/components';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { bodyOfDetails } from './business';
import { useBusinessCreation } from './useCreation';

export const DigitalRialWalletRegisterBusiness = ({ route }: ScreenProps<'digitalRialWalletBusinessRegister'>) => {
  const details = route.params.terminalDetails;
  const body = bodyOfDetails(details);
  const createWallet = useBusinessCreation();

  return (
    <PaymentLayout title="اطلاعات تجاری" hasBack button final buttonLabel="تایید" onPress={() => createWallet(body)}>
      <GeneralInfoBox scale={0.9} message="توضیحات" />
      <FormContainer>
        <Details details={details} />
      </FormContainer>
    </PaymentLayout>
  );
};
