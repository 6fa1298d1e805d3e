import { GET_BPMS_BIOMETRIC_SIGN } from '../actionTypes';
import type { ClearCustomer } from '../clearCustomer';

export const getBpmsBiometricSign = (payload: string[]) => ({ type: GET_BPMS_BIOMETRIC_SIGN, payload }) as const;

export type BpmsAction = ClearCustomer | ReturnType<typeof getBpmsBiometricSign>;
