/*
 * Produces route params with which the chequebook screens can be opened as examples. They are
 * fetched through ChequeApi when an example is called, first the setting and then, for results and
 * forms, the cheque.
 */
import type { Examples } from '@/core/navigation/screenExamples';
import { ChequeApi } from './api';
import { getInquiryURL } from './inquiry/rules';
import { mainMethods } from './menu/methods';

const BLANK_LEAF = '0012345679000001';
const RECEIVED = '0020000103000002';

/**
 * Throws when the menu lacks the method, instead of opening a screen without its service.
 */
const chosen = async (key: string) => {
  const setting = (await ChequeApi.chequeSetting()).data ?? {};
  const service = mainMethods(setting).find((method) => method.key === key);
  if (!service) throw new Error(`The practice bank offers no ${key}.`);
  return { service, setting };
};

/**
 * The id becomes chequeData.title, which the forms send as sayadId.
 */
const inquired = async (key: string, sayadId: string) => {
  const { service: type, setting } = await chosen(key);
  const data = (await ChequeApi.chequeInquiry(sayadId, getInquiryURL(key))).data ?? {};
  return { data, chequeData: { icon: 'SearchCheque', title: sayadId, subTitle: data.bankName }, type, setting };
};

export const examples: Examples = {
  bouncedCheque: [() => chosen('BOUNCED_CHEQUES')],
  cheque: [undefined],
  chequeInquiry: [() => chosen('INQUIRY')],
  chequeInquiryResult: [() => inquired('ACCEPT', RECEIVED)],
  chequeIssue: [() => inquired('ISSUE', BLANK_LEAF)],
  chequeTransfer: [() => inquired('TRANSFER', RECEIVED)],
};
