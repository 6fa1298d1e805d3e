import { createContext, use, useRef } from 'react';
import { TopTabs, type SheetHandle } from '@/components';
import { useCloseBeneath } from '@/core/hooks/useCloseBeneath';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { GiftActionCard } from '../parts/GiftActionCard';
import { GiftInquiryCodeModal } from '../receive/GiftInquiryCodeModal';
import { GiftDetailModal } from './GiftDetailModal';
import { GiftReceivedPreviewModal } from './GiftReceivedPreviewModal';
import { HistoryTab } from './HistoryTab';
import { useGifts, type Gifts } from './useGifts';

/**
 * Both lists are loaded above the tabs, since the title bar also counts the gifts of a tab that hasn't been opened yet.
 */
const Lists = createContext<{ sent: Gifts; received: Gifts } | undefined>(undefined);

const GiftSendHistory = () => {
  const gifts = use(Lists)?.sent;
  if (!gifts) return null;
  return (
    <HistoryTab gifts={gifts} emptyScreenMessage="هدیه‌ای ارسال نکردید." Sheet={GiftDetailModal}>
      <GiftActionCard action="send" onActionPress={() => navigate(ROUTE_NAMES.giftListAnimations)} />
    </HistoryTab>
  );
};

const GiftReceivedHistory = () => {
  const gifts = use(Lists)?.received;
  const codeSheet = useRef<SheetHandle>(null);
  if (!gifts) return null;
  return (
    <HistoryTab gifts={gifts} emptyScreenMessage="هدیه‌ای دریافت نکردید." Sheet={GiftReceivedPreviewModal}>
      <GiftActionCard action="receive" onActionPress={() => codeSheet.current?.present()} />
      <GiftInquiryCodeModal ref={codeSheet} />
    </HistoryTab>
  );
};

const TABS = [
  { name: ROUTE_NAMES.giftSendHistory, label: 'هدیه دادم', screen: GiftSendHistory },
  { name: ROUTE_NAMES.giftReceivedHistory, label: 'هدیه گرفتم', screen: GiftReceivedHistory },
];

/**
 * The pages on which a gift is composed. They lead here if a gift may have been sent, and Back must not return to them.
 * Nor must it lead to the same history again, if they were opened from there.
 */
const FORMS = [
  ROUTE_NAMES.giftListAnimations,
  ROUTE_NAMES.giftGetPhoneNumber,
  ROUTE_NAMES.giftGiftAmountAndText,
  ROUTE_NAMES.giftConfirm,
  ROUTE_NAMES.giftHistory,
];

export function GiftStackScreen() {
  useCloseBeneath(FORMS);
  const sent = useGifts('SENT_PRESENT');
  const received = useGifts('RECEIVED_PRESENT');
  return (
    <Lists value={{ sent, received }}>
      <TopTabs tabs={TABS} hasBack activeTab={{ send: sent.subtitle, received: received.subtitle }} />
    </Lists>
  );
}
