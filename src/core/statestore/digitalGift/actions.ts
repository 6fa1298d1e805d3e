import { GET_DIGITAL_GIFT_CONFIG, GET_DIGITAL_PRESENT, GET_REQUEST_MESSAGE } from '../actionTypes';
import type { DigitalGiftState } from './reducer';

export const getDigitalGift = (payload: DigitalGiftState['giftConfig']) =>
  ({ type: GET_DIGITAL_GIFT_CONFIG, payload }) as const;

export const getDigitalPresent = (payload: DigitalGiftState['digitalPresent']) =>
  ({ type: GET_DIGITAL_PRESENT, payload }) as const;

export const getRequestMessage = (payload: string) => ({ type: GET_REQUEST_MESSAGE, payload }) as const;
