import { GET_BPMS_BIOMETRIC_SIGN } from '../actionTypes';
import { newReducer } from '../newReducer';

export interface BpmsState {
  /** The requests of the open form that are signed only after a biometric check. */
  bpmsBiometricSign: string[];
}

export const bpmsReducer = newReducer<BpmsState>(
  { bpmsBiometricSign: [] },
  { [GET_BPMS_BIOMETRIC_SIGN]: 'bpmsBiometricSign' },
);
