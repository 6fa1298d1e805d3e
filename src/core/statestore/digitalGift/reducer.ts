import type { DigitalPresent } from '../../types/config';
import type { GiftConfig } from '../../types/gift';
import { GET_DIGITAL_GIFT_CONFIG, GET_DIGITAL_PRESENT, GET_REQUEST_MESSAGE } from '../actionTypes';
import { newReducer } from '../newReducer';

export interface DigitalGiftState {
  giftConfig: GiftConfig | null;
  digitalPresent: DigitalPresent;
  requestMessage: string;
}

export const digitalGiftReducer = newReducer<DigitalGiftState>(
  { giftConfig: null, digitalPresent: {}, requestMessage: '' },
  {
    [GET_DIGITAL_GIFT_CONFIG]: 'giftConfig',
    [GET_DIGITAL_PRESENT]: 'digitalPresent',
    [GET_REQUEST_MESSAGE]: 'requestMessage',
  },
  ['digitalPresent', 'requestMessage'],
);
