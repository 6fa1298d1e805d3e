import type { Place } from '@/components';
import type { Card } from '@/core/types/card';
import type { Id, ListPair } from '@/core/types/common';
import type { Deposit } from '@/core/types/deposit';

/** The bank's texts for the pages on which a type of card is ordered. */
export interface PageTexts {
  firstPageTitle?: string | null;
  firstPageInfo?: string | null;
  firstPageButton?: string | null;
  confirmPageInfo?: string | null;
  depositDescUi?: string | null;
  addressDescUi?: string | null;
  selectDesignCardPageTitle?: string | null;
  selectDesignCardPageSubtitle?: string | null;
}

export interface CardIssueType extends PageTexts {
  cardType: string;
  title?: string;
  subtitle?: string;
  /** The path of a picture, below `TAVORO_URL`. */
  iconPath?: string | null;
  icon?: string;
  logo?: { mimeType?: string };
  topCard?: boolean;
  /** If true, this type of card can't be chosen. */
  disable?: boolean;
  /** If false, this type of card is shown in paler colours, but can be chosen. */
  enabled?: boolean;
  tourGuideElementName?: string;
  /** The id of a credit card's request form. */
  id?: number;
  type?: string | null;
}

export interface TypeInquiry {
  favoriteDeposits?: Deposit[];
  otherDeposits?: Deposit[];
  /** The types of account of which the customer has to open one first. */
  openAccountSubTypes?: string[] | null;
  msgDepositNotExist?: string | null;
}

export type RelatedCard = Partial<Card> & { body?: string | null };

export interface DepositInquiry {
  canIssue?: boolean;
  wage?: number | string | null;
  relatedCard?: RelatedCard | null;
  errorMessage?: string | null;
}

export interface Design {
  id: Id;
  /** The path of a picture, below `TAVORO_URL`. */
  imageUrl?: string;
  title?: string;
  /** The occasion of a gift card: "birthday". */
  subType?: string;
}

export interface Sentence {
  title: string;
  subType?: string;
}

/** Rials, as a number or as digits. */
export type GiftAmount = number | string;

export interface Address {
  province?: Place;
  city?: Place;
  /** The street. */
  address?: string;
  /** The number of the house. */
  no?: string;
  unit?: string;
}

export interface IssueRequest {
  type: string;
  accountNumber: string;
  chargeAccountNumber: string;
  postalCode: string;
  address?: string;
  templateId?: Id;
  textOnPan?: string;
  amount?: number;
  postalAddress: {
    province?: string;
    provinceId?: Id;
    city?: string;
    townId?: Id;
    street?: string;
    houseNumber?: string;
    floor?: string;
  };
}

export type FirstStepParams = Partial<CardIssueType> & { deposits?: ListPair<Deposit> };

export interface GiftTextParams extends PageTexts {
  giftCard: Design & { sentences: Sentence[] };
  giftCardAmounts: GiftAmount[];
}

export type GiftAmountParams = GiftTextParams & { giftCardText: string };

export type GiftAddressParams = GiftAmountParams & { giftCardAmount: GiftAmount; deposit: string };

export interface PreviewParams extends PageTexts {
  type?: string | null;
  previewInfo: Address & {
    /** The number of the account that the card belongs to, which also pays for it. */
    deposit: string;
    postalCode: string;
    /** The bank's fee. Undefined if it couldn't be loaded. */
    wage: DepositInquiry['wage'];
    selectedTemplate?: Design;
  };
  giftCardText?: string;
  giftCardAmount?: GiftAmount;
}
