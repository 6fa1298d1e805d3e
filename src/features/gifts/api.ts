import {
  pathTo,
  PRESENT_ACCEPT_RULES,
  PRESENT_ACTIVATE,
  PRESENT_CONFIG,
  PRESENT_LIST,
  PRESENT_SEND,
  PRESENT_VERIFY_CODE,
} from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { moneyOrder, moneyOrderWithoutAnswer } from '@/core/net/moneyOrder';
import type { Id } from '@/core/types/common';
import { answeredOutcomeOf } from '@/core/util/outcome';
import type { Gift, PresentConfig, PresentType } from './types';

interface GiftOrder {
  accountNumber: string;
  amount: string | number;
  phoneNumber: string;
  presentText: string;
  /** The id of the design, although the name says "text". */
  presentTextId: Id | undefined;
}

/** A gift that the bank has cancelled, or whose fate it doesn't know yet, must not be shown as ready. */
const isIssued = ({ presentActivationCode, amount, status }: Gift) =>
  (presentActivationCode || amount) && answeredOutcomeOf(status) === 'SUCCESS';

export const PresentApi = {
  getPresentConfig: () => HttpService.get<PresentConfig>(PRESENT_CONFIG, { none: {} }),
  acceptRulesDigitalGift: () => HttpService.post(PRESENT_ACCEPT_RULES),
  sendDigitalGift: (body: GiftOrder) => moneyOrder<Gift>(PRESENT_SEND, body, { proof: isIssued }),
  getPresentInquiry: (code: string) => HttpService.post<Gift>(pathTo(PRESENT_VERIFY_CODE, code)),
  activateDigitalGift: (body: { accountNumber: string; presentActivationCode: string }) =>
    moneyOrderWithoutAnswer(PRESENT_ACTIVATE, body),
  getListOfDigitalGift: (params: { presentType: PresentType; size: number; page: number }) =>
    HttpService.get<{ presents?: Gift[] | null; total?: number | null }>(PRESENT_LIST, { params, none: {} }),
};
