import type { Id } from '@/core/types/common';
import type { Contact } from '@/core/types/contact';
import type { ChosenTransferType, TransferSource } from '@/core/types/transfer';
import type { VoiceCommand } from '@/core/types/user';
import type { TimeWindow } from '@/core/util/timeWindows';

/** A transfer's fee: a percentage between `min` and `max`, or `base` plus `stepAmount` for every `stepLevel`. */
export interface Wage {
  percentAmount?: number;
  min?: number;
  max?: number;
  base?: number;
  stepLevel?: number;
  stepAmount?: number;
}

/** The bank's limits for one transfer type. */
export interface TransferTypeLimits {
  title?: string;
  min?: number;
  max?: number;
  wage?: Wage | null;
  enabled?: boolean;
  enabledConditions?: TimeWindow[] | null;
  reasonDescriptionRequired?: number | null;
  /** If set, these replace the customer's choice for this transfer type. */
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

/** The bank's limits for a source and a destination. */
export interface TransferLimits {
  min?: number;
  /** 0 if the day's limit is used up. */
  max?: number;
  suggestions?: number[];
  /** Each object has one key, the id of the transfer type. If it is empty, no transfer is possible. */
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
  /** In rials; 0 if the transfer is free. For a repeated transfer the final check finds it out itself. */
  fee?: number;
  transferType?: ChosenTransferType;
  /** The transfer type of a past transfer that is repeated. Used only without `transferType`. */
  pureType?: string;
  /** The longest payment id for this transfer type. */
  payIdLength?: number;
}

/** Values that are already known from the final check. The form of an automatic transfer doesn't ask for them again. */
export interface DefaultValues {
  hasAmount?: number;
  hasSource?: string;
  hasReasonDescription?: PaymentReason | null;
  /** In upper or lower case: "paya". */
  hasTransferType?: string;
  payIdLength?: number;
}

export interface AutoTransferRegisterParams {
  /** Once on a later date, or repeatedly. */
  type: 'SCHEDULE_TRANSFER' | 'REMITTANCES_FOR_FUTURE';
  title: string;
  defaultValues: DefaultValues;
  source: TransferSource;
  destination: Contact;
}
