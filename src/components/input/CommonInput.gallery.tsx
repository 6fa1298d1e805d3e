/*
 * Example states of the form field: typed, masked, limited, faulty, disabled and chosen from a
 * list. The field is controlled, so small wrappers hold the value in state and feed each change
 * back; without them typing would have no lasting effect. The exported record maps a caption to
 * something that renders the state.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { DataList } from '@/components/datalist/DataList';
import { Button } from '@/components/button/Button';
import { TitledSheet } from '@/components/sheet/TitledSheet';
import type { SheetHandle } from '@/components/sheet/types';
import { CustomText } from '@/components/text/CustomText';
import { MASK_TYPE, MOBILE_INPUT } from '@/core/constants/inputs';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { AmountField } from './AmountField';
import { ChoiceField } from './ChoiceField';
import { CommonInput } from './CommonInput';

type Props = Parameters<typeof CommonInput>[0];

/** A field that keeps its value itself, as a screen otherwise does. */
const Field = ({ value: first = '', ...props }: Props) => {
  // `value` is only the starting text; after the first render the state decides what is shown.
  const [value, setValue] = useState<Props['value']>(first);
  // The clear button calls `setValue(null)`, which the field shows as empty. The props are spread
  // last, so an example can override any of the defaults before them.
  return (
    <View style={[Common.cardContainer, { paddingBottom: 16 }]}>
      <CommonInput value={value} onChangeText={setValue} hasClose={!props.pressable} clear={setValue} {...props} />
    </View>
  );
};

/**
 * `first` holds digits without separators. With 2500000 and a `max` of 5,000,000, a digit added at
 * the end would give at least 25,000,000, so it isn't taken and the field says why.
 */
const Amount = ({ first = '', max }: { first?: string; max?: number }) => {
  const [amount, setAmount] = useState(first);
  return (
    <View style={[Common.cardContainer, { paddingBottom: 16 }]}>
      <AmountField label="مبلغ (ریال)" placeholder="مبلغ را وارد کنید" amount={amount} onChange={setAmount} max={max} />
    </View>
  );
};

/**
 * The amount is kept outside the sheet, so it doesn't depend on the sheet's contents staying
 * mounted.
 */
const AmountInSheet = () => {
  const sheet = useRef<SheetHandle>(null);
  const [amount, setAmount] = useState('1234567');
  return (
    <>
      <Button buttonLabel="انتقال" onSubmit={() => sheet.current?.present()} />
      <TitledSheet ref={sheet} title="انتقال" snapPoints={['60%']}>
        <AmountField label="مبلغ (ریال)" amount={amount} onChange={setAmount} />
      </TitledSheet>
    </>
  );
};

/**
 * The shared settings are spread first, so the label, value and handler given here win over them.
 */
const Mobile = () => {
  const [number, setNumber] = useState('09121112233');
  return <CommonInput {...MOBILE_INPUT} label="شماره موبایل" value={number} onChangeText={setNumber} />;
};

/**
 * The index serves as the id: 0 and 1.
 */
const BANKS = ['بانک دوراوی', 'بانک آفتاب'].map((title, id) => ({ id, title }));

/**
 * Until a bank is chosen `bank?.title` is undefined and the placeholder shows. Clearing sets the
 * state back to undefined, which brings the placeholder back.
 */
const Choice = () => {
  const [bank, setBank] = useState<(typeof BANKS)[number]>();
  return (
    <View style={[Common.cardContainer, { paddingBottom: 16 }]}>
      <ChoiceField<(typeof BANKS)[number]>
        label="بانک"
        icon="ArrowDown"
        placeholder="انتخاب کنید"
        value={bank?.title}
        onChoose={setBank}
        hasClose
        clear={() => setBank(undefined)}
      >
        {(choose) => <DataList data={BANKS} onPress={choose} />}
      </ChoiceField>
    </View>
  );
};

/**
 * `as const` keeps `type` as the literal 'custom' rather than any string, as the type of
 * `maskOptions` needs.
 */
const custom = (mask: string) => ({ maskInput: true, maskOptions: { type: 'custom', options: { mask } } }) as const;

/**
 * Some entries use hooks or, like `Amount`, destructure their props, so render each as a component
 * rather than calling it without arguments.
 */
export const states = {
  empty: () => <Field label="نام و نام خانوادگی" placeholder="مانند کارت ملی" isRequiered />,
  filled: () => <Field label="عنوان" value="اجاره خانه" description="این عنوان فقط به شما نشان داده می‌شود." />,
  'long text': () => (
    <Field label="شرح" value="بابت اجاره‌ی آبان و آذر، شارژ ساختمان و هزینه‌ی تعمیر آسانسور" icon="Info" />
  ),
  money: Amount,
  'money up to a limit': () => <Amount first="2500000" max={5_000_000} />,
  'money in a sheet': AmountInSheet,
  'mobile number': Mobile,
  card: () => (
    <Field label="شماره کارت" value="6815301012345678" icon="Card" keyboardType="numeric" {...custom(MASK_TYPE.card)} />
  ),
  iban: () => <Field label="شماره شبا" icon="Card" keyboardType="numeric" {...custom(MASK_TYPE.shaba)} />,
  number: () => <Field label="کد ملی" icon="Profile" keyboardType="numeric" maxLength={10} />,
  password: () => (
    <Field label="رمز دوم" value="135790" icon="Lock" secureTextEntry keyboardType="numeric" autoComplete="off" />
  ),
  // `showErrorMessage` has to be set here: by default it follows `validation.isInvalid`, which
  // this example leaves out.
  error: () => (
    <Field
      label="شماره موبایل"
      value="0912"
      keyboardType="numeric"
      showErrorMessage
      validation={{ message: 'شماره موبایل ۱۱ رقم دارد.' }}
    />
  ),
  // The button that clears the field still shows, since there is text, but it can't be pressed.
  disabled: () => <Field label="شماره سپرده" value="0200123456780" disable />,
  'several lines': () => (
    <Field label="توضیحات" multiline numberOfLines={7} maxHeight={200} value={'سلام\nدرخواست من را بررسی کنید.'} />
  ),
  'with an action': () => (
    <Field
      label="رمز پویا"
      icon="Lock"
      keyboardType="numeric"
      leftComponent={<CustomText textMessage="درخواست رمز پویا" color={Colors.primary} fontSize={FontSize.xSmall} />}
    />
  ),
  'to choose': Choice,
  // The press does nothing here; only the look matters. `Field` offers no clear button for
  // pressable fields.
  chosen: () => <Field label="بانک" pressable value="بانک دوراوی" icon="ArrowDown" onPress={() => undefined} />,
  'choices on their way': () => (
    <Field label="سپرده" pressable placeholder="در حال دریافت" button loading onPress={() => undefined} />
  ),
  'choices that did not come': () => (
    <Field
      label="سپرده"
      pressable
      placeholder="انتخاب کنید"
      button
      responseError
      onButtonInput={() => undefined}
      onPress={() => undefined}
    />
  ),
};
