/*
 * Draws the top of a receipt. `AmountHeader` uses the operator or the bill only if the record has
 * the data for it, and otherwise falls through to the logo.
 */
import { CustomImage, GreenTitle } from '@/components';
import type { ReceiptRecord } from '@/core/types/receipt';
import { operatorName } from '@/core/util/operatorName';
import { capitalizeFirstLetter } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { findImage, Images } from '@/theme/images';
import type { ReceiptHeader } from './configReceipt';

/**
 * Copes with a record without `extraInformation`: the number is then an empty text.
 */
export const OperatorHeader = ({ record: { extraInformation } }: { record: ReceiptRecord }) => (
  <GreenTitle
    source={findImage(extraInformation?.operatorCode)}
    title={extraInformation?.cellNumber ?? ''}
    subtitle={operatorName(extraInformation?.operatorCode)}
    titleColor={Colors.dark}
  />
);

/** The operator or the bill that was paid, or the logo if the record doesn't contain it. */
export const AmountHeader = ({ header, record }: { header: ReceiptHeader; record: ReceiptRecord }) => {
  const { extraInformation, pureSubType, subType } = record;
  // The second part between underscores: "BILL_WATER" gives "WATER", and the icon becomes
  // "WaterBill". Without an underscore it is undefined, which leads to the logo.
  const billKind = pureSubType?.split('_')[1];

  if (header === 'operator' && extraInformation?.operatorCode) return <OperatorHeader record={record} />;
  // A bill whose `subType` contains "تلفن" is titled with its phone number, others with their bill
  // id.
  if (header === 'bill' && billKind)
    return (
      <GreenTitle
        icon={`${capitalizeFirstLetter(billKind.toLowerCase())}Bill`}
        iconColor={Colors.primary}
        title={(subType?.includes('تلفن') ? extraInformation?.phoneNumber : extraInformation?.billId) ?? ''}
        subtitle={subType || 'قبض'}
        titleColor={Colors.dark}
      />
    );
  return <CustomImage source={Images.tavoroGrenn} width={90} height={50} resizeMode="contain" />;
};
