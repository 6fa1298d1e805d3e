import { ButtonSheet, type SheetRef } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { TypeInquiry } from '../types';
import { Warning } from '../Warning';

export interface Rejection extends Pick<TypeInquiry, 'openAccountSubTypes' | 'msgDepositNotExist'> {
  /** The title of the type of card. */
  title?: string;
}

const USUAL_REASON =
  'برای درخواست میروو کارت ابتدا شما باید یک حساب جاری بدون دسته چک در تاورو افتتاح نمایید و بعد از آن می‌توانید میروو کارت را آدرس منتخب خود تحویل بگیرید.';

/** Tells customers without a suitable deposit for this card to open one. */
export const RejectMirvoCard = ({
  modalRef,
  title = 'کارت',
  openAccountSubTypes,
  msgDepositNotExist,
}: Rejection & { modalRef: SheetRef }) => {
  const openAccount = () => {
    modalRef.current?.dismiss();
    navigate(ROUTE_NAMES.depositTypes, { subType: openAccountSubTypes ?? [] });
  };
  return (
    <ButtonSheet
      sheet={modalRef}
      height="70%"
      title={`درخواست صدور ${title}`}
      subtitle={`قادر به صدور ${title} نمی‌باشید`}
      buttonLabel={`درخواست افتتاح حساب و صدور ${title}`}
      onButtonPress={openAccount}
    >
      <Warning lines={[msgDepositNotExist || USUAL_REASON]} />
    </ButtonSheet>
  );
};
