import type { Reducer } from 'redux';
import type { DigitalPresent } from '../../types/config';
import type { GiftConfig } from '../../types/gift';
import { CLEAR_CUSTOMER, GET_DIGITAL_GIFT_CONFIG, GET_DIGITAL_PRESENT, GET_REQUEST_MESSAGE } from '../actionTypes';
import type { RootAction } from '../newStore';

export interface DigitalGiftState {
  giftConfig: GiftConfig | null;
  digitalPresent: DigitalPresent;
  requestMessage: string;
}

const initialDigitalGiftState: DigitalGiftState = { giftConfig: null, digitalPresent: {}, requestMessage: '' };

export const digitalGiftReducer: Reducer<DigitalGiftState, RootAction> = (state = initialDigitalGiftState, action) => {
  switch (action.type) {
    case GET_DIGITAL_GIFT_CONFIG:
      return { ...state, giftConfig: action.payload };
    case GET_DIGITAL_PRESENT:
      return { ...state, digitalPresent: action.payload };
    case GET_REQUEST_MESSAGE:
      return { ...state, requestMessage: action.payload };
    case CLEAR_CUSTOMER:
      return { ...state, giftConfig: null };
    default:
      return state;
  }
};
