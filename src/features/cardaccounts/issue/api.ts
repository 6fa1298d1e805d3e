import { changing } from '@/core/net/changes';
import {
  CARD_ISSUE_INQUIRY,
  CARD_ISSUE_REQUEST_V2,
  CARD_ISSUE_TEMPLATES,
  CARD_TYPES_V2,
  CARDS_ISSUE,
  CUSTOMER_INQUIRY_V2,
  DEPOSIT_ISSUE_CARD_INQUIRY,
  GIFT_CARD_CONFIG,
} from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { moneyOrderWithoutAnswer } from '@/core/net/moneyOrder';
import { getCardFlag } from '@/core/statestore/app/actions';
import type { CardIssueType, DepositInquiry, Design, GiftAmount, IssueRequest, Sentence, TypeInquiry } from './types';

export const CardIssueApi = {
  getCardIssueList: () => HttpService.get<{ cardIssueTypes?: CardIssueType[] }>(CARDS_ISSUE, { none: {} }),
  /** Asks which deposits can have a card of this type. */
  inquiryCardIssueRequest: (params: { type: string }) =>
    HttpService.get<TypeInquiry>(CARD_ISSUE_INQUIRY, { params, none: {} }),
  /** Asks whether a deposit can have a card of this type, and what the card costs. */
  inquiryCardIssue: (body: { cardIssueType: string; accountNumber: string }) =>
    HttpService.post<DepositInquiry>(DEPOSIT_ISSUE_CARD_INQUIRY, body),
  getCardIssueTemplates: (params: { type: string }) =>
    HttpService.get<Design[]>(CARD_ISSUE_TEMPLATES, { params, none: [] }),
  issueGiftCardConfig: () =>
    HttpService.get<{ giftCardTexts?: Sentence[]; giftCardAmounts?: GiftAmount[] | null }>(GIFT_CARD_CONFIG, {
      none: {},
    }),
  createCardIssueRequest: (body: IssueRequest) => moneyOrderWithoutAnswer(CARDS_ISSUE, body, { signal: getCardFlag }),

  // For an applicant who isn't a customer yet.
  getAccountRequests: () => HttpService.get<unknown>(CUSTOMER_INQUIRY_V2, { none: null }),
  getCardIssueTypes: () => HttpService.get<unknown>(CARD_TYPES_V2),
  createCardIssueRequestForUser: (body: object) => changing(HttpService.post(CARD_ISSUE_REQUEST_V2, body)),
};
