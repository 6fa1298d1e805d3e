import { recordsIn } from '@/core/util/records';
import { INPUT_TYPE, RESTRICTION_TYPE, VIEW_TYPE } from '../enums';
import type { ServiceStep } from '../requestTypes';

/** The id that stands for a request that hasn't been saved yet. */
export const NEW_REQUEST = -1;

export const actionsOf = (step: ServiceStep | undefined, type: 'SUBMIT' | 'CANCEL' | 'CONFIRM') =>
  recordsIn(step?.actions).filter((action) => action.type === type);

/** The fields that the customer sees: none while the bank's staff works on the step. */
export const fieldsOf = (step?: ServiceStep) =>
  step?.config?.access === 'admin'
    ? []
    : recordsIn(step?.parameters).filter(({ type }) => type !== INPUT_TYPE.OTP_CODE);

/** Whether the step is a single list of options. It then has no buttons: choosing an option saves it. */
export function isOneTap(step?: ServiceStep): boolean {
  const [only, ...others] = recordsIn(step?.parameters);
  const isList = only?.viewMode === VIEW_TYPE.SEPARATED_SELECT || only?.viewMode === VIEW_TYPE.LIST;
  return step?.actions?.length === 1 && others.length === 0 && only?.type === INPUT_TYPE.SINGLE_SELECT && isList;
}

export function getOTPType(step?: ServiceStep) {
  const { actionType, actionOtp } = step?.restrictions ?? {};
  const wantsCode = actionType === RESTRICTION_TYPE.otp || actionType === RESTRICTION_TYPE.otp_biometric;
  return (wantsCode && actionOtp) || undefined;
}

/** The requests that are signed, after a biometric prompt. An empty pattern would match every request of the app. */
export function findSignatureUrl(step?: ServiceStep): string[] {
  const { actionType, url } = step?.restrictions ?? {};
  const isBiometric = actionType === RESTRICTION_TYPE.biometric || actionType === RESTRICTION_TYPE.otp_biometric;
  if (!isBiometric || typeof url !== 'string') return [];
  return (url.includes('**') ? url.slice(0, -3) : url) ? [url] : [];
}
