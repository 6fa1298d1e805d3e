import type { Reducer } from 'redux';
import { CLEAR_CUSTOMER, GET_BPMS_BIOMETRIC_SIGN } from '../actionTypes';
import type { RootAction } from '../newStore';

export interface BpmsState {
  /** The requests of the open form that are signed only after a biometric check. */
  bpmsBiometricSign: string[];
}

const initialBpmsState: BpmsState = { bpmsBiometricSign: [] };

export const bpmsReducer: Reducer<BpmsState, RootAction> = (state = initialBpmsState, action) => {
  switch (action.type) {
    case GET_BPMS_BIOMETRIC_SIGN:
      return { ...state, bpmsBiometricSign: action.payload };
    case CLEAR_CUSTOMER:
      return initialBpmsState;
    default:
      return state;
  }
};
