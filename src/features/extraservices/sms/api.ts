import {
  TESMO_ADDPHONENUMBER,
  TESMO_APPROVE,
  TESMO_CONFIG,
  TESMO_INQUIRY,
  TESMO_PURCHASE,
  TESMO_REMOVEPHONENUMBER,
} from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { moneyOrder } from '@/core/net/moneyOrder';
import type { Id } from '@/core/types/common';

/** A number has no id: `phoneNumber` identifies it. */
export interface NumberRecord {
  phoneNumber: string;
  /** The name of one of the bank's tag colours. */
  color?: string | null;
}

export interface DepositEntry {
  deposit: { title?: string; accountNumber: string };
  /** The numbers that get this deposit's messages. */
  phoneNumbers?: NumberRecord[] | null;
}

export interface Subscription {
  lastRequest?: { expireDate?: string | null } | null;
  /** Every number that is registered with the service. */
  phoneNumbers?: NumberRecord[] | null;
  deposits?: DepositEntry[] | null;
}

export interface SmsPackage {
  id: Id;
  title: string;
  amount: number;
  /** In months. */
  duration: number;
}

export const isSubscription = (answer?: Subscription | null) => Boolean(answer?.lastRequest || answer?.deposits);

export const TesmoApi = {
  getTesmoConfig: () => HttpService.get<{ packages?: SmsPackage[] }>(TESMO_CONFIG, { none: {} }),

  tesmoApprove: () => HttpService.post<unknown>(TESMO_APPROVE),

  tesmoInquiry: () => HttpService.get<Subscription>(TESMO_INQUIRY),

  tesmoPurchase: (body: { phoneNumber: string; packageId: Id; source: string }) =>
    moneyOrder<Subscription>(TESMO_PURCHASE, body, { proof: isSubscription }),

  /** Registers the number if it is new, and switches it on for the deposit. */
  tesmoAddPhoneNumber: (body: { deposit: string } & NumberRecord) =>
    HttpService.post<unknown>(TESMO_ADDPHONENUMBER, body),

  tesmoRemovePhoneNumber: (body: { deposit: string; phoneNumber: string }) =>
    HttpService.post<unknown>(TESMO_REMOVEPHONENUMBER, body),
};
