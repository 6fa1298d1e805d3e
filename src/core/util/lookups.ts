import type { ActionOtpType } from '../constants/otp';

/** The kind of code for an action, or false when the bank wants none for it. */
export const findOtpType = (type: ActionOtpType, enabled: readonly ActionOtpType[] | null | undefined) =>
  enabled?.includes(type) ? type : false;

/** The configured rules for the second password of a bank's cards, or false without any. */
export const whichBankRulePin = <Rule>(bank: string, rules: Readonly<Record<string, Rule>>): Rule | false =>
  rules[bank] || false;

export const getKeyByValue = (record: unknown, value: unknown): string | undefined =>
  typeof record === 'object' && record !== null
    ? Object.entries(record).find(([, other]) => other === value)?.[0]
    : undefined;
