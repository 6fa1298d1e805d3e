/*
 * Draws the fund's three actions: issue, revoke and the list of requests. Each handler is bound to
 * its row of MENU by the action's name, so a new row needs a handler of the same name. Issue and
 * revoke depend on whether the fund is open, while the requests can be reached either way.
 */
import { bindActions, HorizontalMenu, IsAllowed, MenusSkeleton, TourGuideElements, type ActionRow } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { showToast } from '@/core/toast';
import { Colors } from '@/theme/colors';
import type { FundStats } from './api';
import type { OrderKind } from './orderRules';

const { investmentFundDetail: tour } = TourGuideElements;
const { ISSUE_INVESTMENTS, REVOKE_INVESTMENTS, GET_INVESTMENTS } = PERMISSION_KEYS;

const MENU: ActionRow<OrderKind | 'requests'>[] = [
  {
    action: 'issue',
    title: 'صدور',
    icon: 'issueInvestment',
    permission: ISSUE_INVESTMENTS,
    tourGuideElementName: tour.issue,
  },
  {
    action: 'revoke',
    title: 'ابطال',
    icon: 'investmentRevoke',
    permission: REVOKE_INVESTMENTS,
    tourGuideElementName: tour.revoke,
  },
  {
    action: 'requests',
    title: 'درخواست‌ها',
    icon: 'investmentRequests',
    permission: GET_INVESTMENTS,
    tourGuideElementName: tour.requests,
  },
];

interface Props {
  stats: FundStats | undefined;
  onOrder: (kind: OrderKind) => void;
  onRequests: () => void;
}

export const FundMenu = ({ stats, onOrder, onRequests }: Props) => {
  // Only an explicit true opens the fund. A missing or null value counts as closed, so an
  // incomplete answer can't let an order through.
  const isClosed = stats?.enabled !== true;
  // Returns the press handler instead of running it. On a closed fund the handler explains itself
  // in a toast and onOrder isn't called, so the order sheet stays shut.
  const order = (kind: OrderKind) => () =>
    isClosed ? showToast('عدم فعال‌سازی', 'این سرویس در حال حاضر فعال نمی‌باشد.') : onOrder(kind);
  const menus = bindActions(
    MENU,
    { issue: order('issue'), revoke: order('revoke'), requests: onRequests },
    { issue: isClosed, revoke: isClosed },
  );
  return (
    <IsAllowed mustHave={[ISSUE_INVESTMENTS, REVOKE_INVESTMENTS, GET_INVESTMENTS]} some>
      {stats ? (
        <HorizontalMenu menus={menus} color={Colors.primary} scrollView={false} />
      ) : (
        <MenusSkeleton height={73} />
      )}
    </IsAllowed>
  );
};
