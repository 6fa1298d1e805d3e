/*
 * Shows the bill that was pressed in the list, in a sheet whose handle belongs to the parent. The
 * button in the footer needs a permission of its own, while the details don't. It only reports the
 * press, and the parent then asks for a deposit before anything is paid. Without a price, or with
 * a price of 0, the button is disabled and says that the amount is unknown.
 */
import type { RefObject } from 'react';
import { Button, Detail, IsAllowed, TitledSheet, type SheetHandle } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { rials } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import type { OffenceBill } from '../api';
import { OFFENCE_ICON } from '../constants';

interface Props {
  sheet: RefObject<SheetHandle | null>;
  /**
   * Undefined until a row is pressed. The sheet is mounted even then, so that the parent's ref can
   * open it.
   */
  data: OffenceBill | undefined;
  onPress: () => void;
}

/** One offence, and the button that pays it. */
export const DrivingOffencesDetails = ({ sheet, data: bill, onPress }: Props) => (
  <TitledSheet
    ref={sheet}
    title="جزییات خلافی خودرو"
    snapPoints={['70%']}
    backgroundColor={Colors.background}
    footer={
      <IsAllowed mustHave={PERMISSION_KEYS.PAY_DRIVING_OFFENSES}>
        <Button
          buttonLabel={bill?.price ? `پرداخت ${rials(bill.price)}` : 'مبلغ نامشخص'}
          disabled={!bill?.price}
          onSubmit={onPress}
        />
      </IsAllowed>
    }
  >
    {bill && (
      <Detail
        switchButton={false}
        labelSection={1.4}
        amount={bill.price}
        paymentData={{ icon: OFFENCE_ICON, title: bill.description, subTitle: bill.date }}
        data={[
          { key: 'data_1', label: 'شناسه قبض', description: String(bill.billId ?? '') },
          { key: 'data_2', label: 'شناسه پرداخت', description: String(bill.paymentId ?? '') },
          { key: 'data_3', label: 'محل تخلف', description: bill.location },
          { key: 'data_4', label: 'تخلف', description: bill.type },
        ]}
      />
    )}
  </TitledSheet>
);
