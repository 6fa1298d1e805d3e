import { checkNumberOnly } from '@/core/util/digits';
import { FormValidatorUtil, required } from '@/core/util/FormValidatorUtil';
import { SOURCE_FIELD, TYPE_FIELD } from '../constants';
import { phoneNumberRules } from '../mobile/line';
import type { InternetPackage } from '../types';

export const SIM_TYPE_FIELD = 'simType';
export const PERIOD_FIELD = 'duration';

export const packageChargeValidator = new FormValidatorUtil([
  ...phoneNumberRules,
  required(SIM_TYPE_FIELD, 'نوع سیم کارت'),
  required(PERIOD_FIELD, 'مدت'),
  required(TYPE_FIELD, 'نوع'),
  required(SOURCE_FIELD, 'انتخاب سپرده'),
]);

const periodOf = ({ periodType }: InternetPackage) => String(periodType ?? 'سایر');

/**
 * The durations that are sold for a type of SIM card: whole numbers in ascending order, then the others in the bank's
 * order.
 */
export function periodsOf(packages: InternetPackage[], simType: string | undefined): string[] {
  const periods = [...new Set(packages.filter(({ chargeType }) => chargeType === simType).map(periodOf))];
  return [
    ...periods.filter(checkNumberOnly).sort((a, b) => Number(a) - Number(b)),
    ...periods.filter((period) => !checkNumberOnly(period)),
  ];
}

/** The packages for a type of SIM card and a duration. The cheapest comes first, by the price before tax. */
export const packagesOf = (packages: InternetPackage[], simType: string | undefined, period: string | undefined) =>
  packages
    .filter((offer) => offer.chargeType === simType && periodOf(offer) === period)
    .sort((a, b) => Number(a.amount) - Number(b.amount));
