/*
 * Gathers the requests of the chequebook. Data is read with HttpService.get, each time with a
 * `none` value, while issuing, transferring, accepting and cancelling go out through
 * moneyOrderWithoutAnswer with a body.
 */
import {
  BOUNCED_CHEQUES,
  CHEQUE_ACCEPT,
  CHEQUE_CANCEL,
  CHEQUE_ISSUE,
  CHEQUE_SETTING,
  CHEQUE_TRANSFER,
  SHAHAB_ID,
  withQuery,
} from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { moneyOrderWithoutAnswer } from '@/core/net/moneyOrder';
import type {
  BouncedChequeRecord,
  ChequeSetting,
  InquiryRecord,
  IssueBody,
  ShahabRecord,
  TransferBody,
} from './records';

// The bank's configuration lists the requests that need a code or a signature by path and query, so the query has to
// match.
const AS_PERSON = { personType: 1 };

export const ChequeApi = {
  chequeSetting: () => HttpService.get<ChequeSetting>(CHEQUE_SETTING, { none: {} }),
  // The path comes from the caller because it depends on the purpose of the inquiry. The record
  // can be null, so callers need a fallback.
  chequeInquiry: (sayadId: string, path: string) =>
    HttpService.get<InquiryRecord | null>(withQuery(path, { ...AS_PERSON, sayadId }), { none: null }),
  chequeIssue: (body: IssueBody) => moneyOrderWithoutAnswer(withQuery(CHEQUE_ISSUE, AS_PERSON), body),
  chequeTransfer: (body: TransferBody) => moneyOrderWithoutAnswer(withQuery(CHEQUE_TRANSFER, AS_PERSON), body),
  chequeAccept: (body: { accept: 0 | 1; acceptDescription: string; sayadId: string }) =>
    moneyOrderWithoutAnswer(withQuery(CHEQUE_ACCEPT, AS_PERSON), body),
  chequeCancel: (body: { cancelDescription: string; sayadId: string }) =>
    moneyOrderWithoutAnswer(withQuery(CHEQUE_CANCEL, AS_PERSON), body),
  getShahabId: (nationalCode: string) =>
    HttpService.get<ShahabRecord>(withQuery(SHAHAB_ID, { nationalCode }), { none: {} }),
  // The list can be absent or null as well as empty, so it shouldn't be mapped over before that is
  // dealt with.
  bouncedCheques: () => HttpService.get<{ cheques?: BouncedChequeRecord[] | null }>(BOUNCED_CHEQUES, { none: {} }),
};
