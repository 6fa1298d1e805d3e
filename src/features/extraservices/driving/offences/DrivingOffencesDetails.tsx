import { StyleSheet } from 'react-native';
import { Detail, IsAllowed, SheetScrollView } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { getMoney } from '@/core/util/money';
import { SPACE_AROUND } from '@/theme/sizes';
import { SheetButton } from '../../SheetButton';
import type { OffenceBill } from '../api';
import { OFFENCE_ICON } from '../constants';

interface Props {
  data: OffenceBill;
  onPress: () => void;
}

/** One offence, and the button that pays it. */
export const DrivingOffencesDetails = ({ data: bill, onPress }: Props) => (
  <>
    <SheetScrollView contentContainerStyle={styles.content}>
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
    </SheetScrollView>
    <IsAllowed mustHave={PERMISSION_KEYS.PAY_DRIVING_OFFENSES}>
      <SheetButton buttonLabel={`پرداخت ${getMoney(bill.price ?? 0)} ریال`} onSubmit={onPress} />
    </IsAllowed>
  </>
);

const styles = StyleSheet.create({
  content: { padding: SPACE_AROUND.medium },
});
