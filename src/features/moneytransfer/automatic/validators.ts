import { FormValidatorUtil } from '@/core/util/FormValidatorUtil';
import { FIELDS } from './fields';

const TOO_LITTLE_RIALS = 10_000;

const required = <Name extends string>({ name, label }: { name: Name; label: string }) =>
  ({ field: name, method: 'isEmpty', validWhen: false, label, message: 'الزامی است.' }) as const;

export const billValidator = new FormValidatorUtil([
  required(FIELDS.deposit),
  required(FIELDS.startDate),
  required(FIELDS.expiredDate),
  required(FIELDS.money),
  {
    field: FIELDS.money.name,
    method: (money: string) => Number(money.replaceAll(',', '')) > TOO_LITTLE_RIALS,
    validWhen: true,
    label: '',
    message: 'مبلغ وارد شده باید بیشتر از هزار تومان باشد',
  },
]);
