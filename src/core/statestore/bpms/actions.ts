import { GET_BPMS_BIOMETRIC_SIGN } from '../actionTypes';

export const getBpmsBiometricSign = (payload: string[]) => ({ type: GET_BPMS_BIOMETRIC_SIGN, payload }) as const;
