/*
 * Shows the deposit components in their different states, each under its name in `states`.
 * `DepositSelector`, the field alone and `DepositModal` request the deposits themselves, while the
 * `HandleDeposit` examples are given the two fixed records and request nothing.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import type { SheetHandle } from '@/components/sheet/types';
import { CustomText } from '@/components/text/CustomText';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';
import { DepositInputComponent } from './DepositInputComponent';
import { DepositModal } from './DepositModal';
import { DepositSelector } from './DepositSelector';
import { HandleDeposit } from './HandleDeposit';

const daily = {
  id: 1,
  accountNumber: '10204471',
  title: 'حساب روزانه',
  type: { name: 'قرض‌الحسنه جاری' },
  currentBalance: 128_450_000,
};
const travel = {
  id: 2,
  accountNumber: '10204512',
  title: 'سفر',
  type: { name: 'قرض‌الحسنه پس‌انداز' },
  currentBalance: 36_750_000,
};
/**
 * One deposit in each half of the pair, so that both the favorites and the others have something
 * to show.
 */
const deposits = { favoriteItems: [daily], otherItems: [travel] };

const Card = ({ children }: { children: ReactNode }) => (
  <View style={[Common.cardContainer, { paddingBottom: SPACE_AROUND.medium }]}>{children}</View>
);

export const states = {
  'loads its deposits': () => (
    <Card>
      <DepositSelector modalSubtitle="سپرده‌ی خرید شارژ را از لیست زیر انتخاب کنید." />
    </Card>
  ),
  // The number of `daily` is found in the given list, so the field shows the listed record.
  chosen: () => (
    <Card>
      <HandleDeposit deposits={deposits} defaultValue={daily} description="کارمزد از این سپرده برداشت می‌شود." />
    </Card>
  ),
  'the field alone': () => (
    <Card>
      <DepositInputComponent getResource label="سپرده" selectedSource={daily} onPress={() => undefined} />
    </Card>
  ),
  // Without a `defaultValue` the selection is an empty record that matches no deposit, so the
  // field has no number to show beside its message.
  invalid: () => (
    <Card>
      <HandleDeposit deposits={deposits} validation={{ isInvalid: true, message: 'سپرده را انتخاب کنید.' }} />
    </Card>
  ),
  // `disablePress` reaches the input as `disable`, while the selected deposit stays visible.
  disabled: () => (
    <Card>
      <HandleDeposit deposits={deposits} defaultValue={travel} disablePress />
    </Card>
  ),
  'without a field': function Prize() {
    // Kept in state, because the new render gives the button and `closeModal` the handle once the
    // sheet has passed it.
    const [sheet, setSheet] = useState<SheetHandle>();
    // After a choice this holds the number and the id, such as "10204512 2". After closing it
    // holds one of two words, which tell whether the sheet still counted as open when `closeModal`
    // ran.
    const [told, tell] = useState('');
    return (
      <View style={{ gap: SPACE_AROUND.medium }}>
        <Button buttonLabel="دریافت جایزه" onSubmit={() => sheet?.present()} />
        <CustomText textMessage={told} />
        <DepositModal
          getModalRef={setSheet}
          getModalValue={(number, id) => tell(`${number} ${id}`)}
          closeModal={() => tell(sheet?.isOpen() ? 'باز' : 'انصراف')}
        />
      </View>
    );
  },
};
