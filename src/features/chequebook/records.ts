import type { Picture } from '@/core/types/common';
import type { ServerDate } from '@/core/util/dates';

/** The national cheque system sends these as texts or as numbers. */
type Digits = string | number;

export interface MethodRecord {
  /** One of `chequeMethods`, or "BOUNCED_CHEQUES". */
  key: string;
  title?: string;
  description?: string;
  /** An image in Base64, or the name of an icon. */
  logo?: Picture | null;
  enabled?: boolean;
  /** Only these are shown in the menu. */
  isMain?: boolean;
}

export interface ChequeMethod extends MethodRecord {
  id: string;
  /** The form that opens after the inquiry, if any. */
  screen: 'chequeIssue' | 'chequeTransfer' | '';
}

export interface ChequeSetting {
  chequeMethods?: Record<string, MethodRecord> | null;
  /** The purposes of a payment, by their ids. */
  chequeReasons?: Record<string, string> | null;
  /** A cheque for more rials than this has to state its purpose. */
  minAmountForChequeReason?: Digits | null;
  /** The same limit for a cheque that is issued to a company. */
  legalEntityAmountForChequeReason?: Digits | null;
}

export interface ChequeParty {
  name?: string | null;
  idCode?: Digits | null;
}

export interface InquiryRecord {
  /** Whether a blank cheque can be issued. */
  valid?: boolean;
  bankName?: string;
  amount?: Digits | null;
  bankCode?: Digits;
  branchCode?: Digits;
  seriesNo?: Digits;
  serialNo?: Digits;
  /** A Persian date: "14050105". */
  dueDate?: Digits | null;
  iban?: string;
  reason?: Digits | null;
  description?: string | null;
  chequeStatusMessage?: string;
  guaranteeStatusMessage?: string;
  blockStatusMessage?: string;
  verificationResultDetails?: ChequeParty[] | null;
  /** The bank's own spelling, used only in its answers. */
  recievers?: ChequeParty[] | null;
  holders?: ChequeParty[] | null;
  receiverName?: string;
}

/** A cheque that was looked up, as it is passed from page to page. */
export interface InquiredCheque {
  data: InquiryRecord;
  /** Its `title` is the sayad id. */
  chequeData: { icon: string; title: string; subTitle?: string };
  type: ChequeMethod;
  setting: ChequeSetting;
}

export interface BouncedChequeRecord {
  serial?: Digits;
  idCheque?: Digits;
  deadlineDateTimeStamp?: ServerDate;
  bouncedDateTimeStamp?: ServerDate;
  originBranchName?: string;
  bouncedBranchName?: string;
  bouncedReasonValue?: string;
  amount?: Digits | null;
}

export interface ShahabRecord {
  firstName?: string | null;
  lastName?: string | null;
  shahabCode?: string | null;
}

export interface TransferBody {
  description: string;
  reason: string | null;
  receivers: { idCode: string; idType?: number; name: string; shahabId: string }[];
  sayadId: string;
  toIban: string | null;
}

export interface IssueBody
  extends TransferBody, Pick<InquiryRecord, 'bankCode' | 'branchCode' | 'serialNo' | 'seriesNo'> {
  amount: number;
  chequeType: number;
  dueDate: string;
}
