import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { Id } from '@/core/types/common';
import type {
  FirstStepParams,
  GiftAddressParams,
  GiftAmountParams,
  GiftTextParams,
  PageTexts,
  PreviewParams,
} from './issue/types';
import type { CreditPeriod } from './types';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    cardDetails: { cardID: Id };
    creditCardInvoices: { periodInvoices: CreditPeriod; title: string };
    giftCardAddress: GiftAddressParams;
    giftCardAmount: GiftAmountParams;
    giftCardText: GiftTextParams;
    giftTypeCardSelection: { props: PageTexts };
    issueCard: undefined;
    issueCards: FirstStepParams | undefined;
    issuedCardPreview: PreviewParams;
    issueGiftCard: PageTexts | undefined;
  }
}

const screen = lazyEntry(() => import('./entry'));

export const screens = {
  [ROUTE_NAMES.cardDetails]: screen('CardDetails'),
  [ROUTE_NAMES.creditCardInvoices]: screen('CreditCardInvoices'),
  [ROUTE_NAMES.giftCardAddress]: screen('GiftCardAddress'),
  [ROUTE_NAMES.giftCardAmount]: screen('GiftCardAmount'),
  [ROUTE_NAMES.giftCardText]: screen('GiftCardText'),
  [ROUTE_NAMES.giftTypeCardSelection]: screen('SelectCardType'),
  [ROUTE_NAMES.issueCard]: screen('IssueCardScreen'),
  [ROUTE_NAMES.issueCards]: screen('SelectedDeposit'),
  [ROUTE_NAMES.issuedCardPreview]: screen('PreviewIssuedCardInfo'),
  [ROUTE_NAMES.issueGiftCard]: screen('IssueGiftCard'),
} satisfies BuiltScreens;

export const tabs = { [ROUTE_NAMES.depositAndCardTabs.cards]: screen('AllCard') };
