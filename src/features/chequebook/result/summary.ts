import type { DetailRow } from '@/components';
import { isAbove } from '../amounts';
import { chequeMethods, type InquiryType } from '../constants';
import type { InquiredCheque, InquiryRecord } from '../records';

const { ISSUE, ACCEPT, TRANSFER, CANCEL, INQUIRY, INQUIRY_RECEIVER } = chequeMethods;
const OF_RECEIVERS: readonly string[] = [ACCEPT, TRANSFER, CANCEL];

const dayOf = (digits: string) => digits && `${digits.slice(0, 4)}/${digits.slice(4, 6)}/${digits.slice(6)}`;

/** One list contains the account's owner, the other the payee. Which is which depends on who asks. */
function partiesOf({ recievers, holders, receiverName }: InquiryRecord, key: string, kind?: InquiryType['id']) {
  const asReceiver = OF_RECEIVERS.includes(key) || kind === INQUIRY_RECEIVER;
  const [owners, payees] = asReceiver ? [recievers, holders] : [holders, recievers];
  const nobody = key === INQUIRY && payees ? '-' : '';
  return {
    owner: owners || asReceiver || key === INQUIRY ? owners?.[0]?.name : receiverName,
    payee: payees?.[0]?.name || nobody,
    payeeId: payees?.[0]?.idCode || nobody,
  };
}

/** The lines of the card. One without a text isn't shown. The amount is in the card's header. */
export function createData({ data, type, setting }: Omit<InquiredCheque, 'chequeData'>, kind?: InquiryType['id']) {
  const isBlankLeaf = type.key === ISSUE;
  const { owner, payee, payeeId } = partiesOf(data, type.key, kind);
  const hasReason = isAbove(data.amount, setting.minAmountForChequeReason);

  const ofLeaf = {
    'کدشعبه صادرکننده چک': data.branchCode,
    'سری و سریال چک': seriesAndSerial(data),
    'صاحب حساب': isBlankLeaf ? data.verificationResultDetails?.[0]?.name : owner,
    'تاریخ سررسید چک': dayOf(String(data.dueDate ?? '')),
  };
  const ofRecorded = {
    'بابت چک/آخرین انتقال': hasReason ? setting.chequeReasons?.[data.reason ?? ''] : '',
    'در وجه': payee,
    'شماره ملی/شناسه ملی': payeeId,
    شرح: data.description,
    'وضعیت چک': data.chequeStatusMessage,
    'وضعیت ضمانت': data.guaranteeStatusMessage,
    'وضعیت مسدودی': data.blockStatusMessage,
  };
  return Object.entries({ ...ofLeaf, ...(isBlankLeaf ? { 'شماره شبا': data.iban } : ofRecorded) }).map(
    ([label, value]): DetailRow => ({ key: label, label, description: String(value ?? '') }),
  );
}

export const seriesAndSerial = ({ seriesNo, serialNo }: InquiryRecord) =>
  seriesNo || serialNo ? `${seriesNo ?? ''}/${serialNo ?? ''}` : '';
