import { useRef } from 'react';
import { ChequeLayout, Detail, type SheetHandle } from '@/components';
import { navigate, returnTo } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { numberIn } from '@/core/util/money';
import { chequeMethods } from '../constants';
import { ReasonSheet } from './ReasonSheet';
import { createData } from './summary';

const { ISSUE, TRANSFER, ACCEPT, CANCEL } = chequeMethods;

const BUTTONS: Record<string, string> = {
  [ISSUE]: 'تایید و ادامه',
  [TRANSFER]: 'تایید و ادامه',
  [ACCEPT]: 'تایید چک',
  [CANCEL]: 'تایید عودت',
};

/** What the national cheque system knows of a cheque, and the button for what the customer wants to do with it. */
export const ChequeInquiryResult = ({ route }: ScreenProps<'chequeInquiryResult'>) => {
  const { inquiryType, ...cheque } = route.params;
  const { data, chequeData, type } = cheque;
  const sayadId = chequeData.title;
  const confirming = useRef<SheetHandle>(null);
  const rejecting = useRef<SheetHandle>(null);

  const goOn = () => {
    if (type.key === ACCEPT || type.key === CANCEL) confirming.current?.present();
    else if (type.screen) navigate(type.screen, cheque);
    else returnTo(ROUTE_NAMES.cheque);
  };

  return (
    <ChequeLayout
      title={type.title}
      hasBack
      button
      buttonLabel={BUTTONS[type.key] ?? 'بستن'}
      onPress={goOn}
      hasSecondButton={type.key === ACCEPT}
      secondButtonLabel="رد چک"
      onSecondPress={() => rejecting.current?.present()}
    >
      <Detail
        paymentData={chequeData}
        amount={numberIn(data.amount)}
        data={createData(cheque, inquiryType?.id)}
        labelSection={2}
        switchButton={false}
      />
      {type.key === ACCEPT && <ReasonSheet sheet={confirming} mode="accept" sayadId={sayadId} />}
      {type.key === ACCEPT && <ReasonSheet sheet={rejecting} mode="reject" sayadId={sayadId} />}
      {type.key === CANCEL && <ReasonSheet sheet={confirming} mode="cancel" sayadId={sayadId} />}
    </ChequeLayout>
  );
};
