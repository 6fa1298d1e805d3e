import type { Id } from '@/core/types/common';
import type { Contact } from '@/core/types/contact';
import type { ChosenTransferType, TransferSource } from '@/core/types/transfer';
import type { VoiceCommand } from '@/core/types/user';

/** A percentage between `min` and `max`, or `base` and `stepAmount` for every `stepLevel`. */
export interface Wage {
  percentAmount?: number;
  min?: number;
  max?: number;
  base?: number;
  stepLevel?: number;
  stepAmount?: number;
}

export interface TimeWindow {
  /** Saturday is 0. */
  days: number[];
  from: string;
  to: string;
}

/** What the bank allows for one way of transferring. */
export interface TransferTypeLimits {
  title?: string;
  min?: number;
  max?: number;
  wage?: Wage | null;
  enabled?: boolean;
  enabledConditions?: TimeWindow[] | null;
  reasonDescriptionRequired?: number | null;
  /** Take the place of the customer's choice when this way is taken. */
  source?: TransferSource['info'] | null;
  destination?: Contact | null;
}

/** The bank's notice about a source and a destination. */
export interface TransferMessage {
  source?: 'INTERNAL' | 'EXTERNAL';
  type?: string;
  showMode?: 'IN_PAGE' | 'MODAL_SHEET';
  contentType?: 'HTML' | 'PLAIN';
  title?: string;
  body?: string;
  amountRatio?: number;
  warning?: string;
}

/** What can be sent from one source to one destination. */
export interface TransferLimits {
  min?: number;
  /** 0: the day's ceiling is used up. */
  max?: number;
  suggestions?: number[];
  /** Each has one key, the id of its way. None: no transfer is possible. */
  limitations?: Record<string, TransferTypeLimits>[];
  reasons?: { key: Id; description: string; warning?: string | null }[];
  message?: TransferMessage | null;
}

export interface PaymentReason {
  id: Id;
  title: string;
  warning?: string | null;
}

export interface AmountParams {
  source: TransferSource;
  destination: Contact;
  limitations?: TransferLimits;
  voiceData?: VoiceCommand;
}

export interface FinalCheckParams {
  amount: number | string;
  source: TransferSource;
  destination: Contact;
  reasons?: PaymentReason[];
  transferType?: ChosenTransferType;
  /** Of a past transfer that is repeated; counts only without `transferType`. */
  pureType?: string;
  /** The longest payment id that this way takes. */
  payIdLength?: number;
}

/** What the final check has settled. The form of an automatic transfer doesn't ask for it again. */
export interface DefaultValues {
  hasAmount?: number;
  hasSource?: string;
  hasReasonDescription?: PaymentReason | null;
  /** In either case: "paya". */
  hasTransferType?: string;
  payIdLength?: number;
}

export interface AutoTransferRegisterParams {
  /** Once on a date, or again and again. */
  type: 'SCHEDULE_TRANSFER' | 'REMITTANCES_FOR_FUTURE';
  title: string;
  defaultValues: DefaultValues;
  source: TransferSource;
  destination: Contact;
}
