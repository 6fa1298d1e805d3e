import { useState, type ComponentProps } from 'react';
import { Checkbox, FormContainer, MarriedStateTemplate } from '@/components';
import { MASK_TYPE, MONEY_MASK } from '@/core/constants/inputs';
import { generateCheckBoxData, TAG_VALUES } from '../destination/kinds';
import { Input } from './Input';
import { NoTransfer } from './NoTransfer';
import { SelectedAmount } from './SelectedAmount';
import { SelectedParty } from './SelectedParty';

const Typed = ({ value: first, ...props }: Omit<ComponentProps<typeof Input>, 'onChangeText'>) => {
  const [value, setValue] = useState(first);
  return <Input {...props} value={value} onChangeText={setValue} />;
};

const kinds = generateCheckBoxData(TAG_VALUES).map(({ id, label, checked }) => ({
  id,
  name: label,
  selected: checked,
}));

export const states = {
  'card number': () => (
    <Typed
      value=""
      placeholder="شماره کارت"
      showPlaceHolder
      maskOptions={{ type: 'custom', options: { mask: MASK_TYPE.card } }}
    />
  ),
  amount: () => <Typed value="2500000" title="مبلغ" haveUnit hasKeyboardType={false} maskOptions={MONEY_MASK} />,
  'rows with a button': () => (
    <FormContainer>
      <SelectedParty
        type="destination"
        item={{ number: '850990000000010204471001', contactType: 'IBAN', title: 'شرکت بازرگانی آینده‌سازان' }}
        title="واریز به"
        subtitle="مقصد"
        hasClose
      />
      <SelectedAmount amount={2_500_000} hasBack />
    </FormContainer>
  ),
  'kinds of destination': () => <Checkbox label="نوع مقصد" data={kinds} CustomTemplate={MarriedStateTemplate} />,
  'nothing to transfer from': NoTransfer,
};
