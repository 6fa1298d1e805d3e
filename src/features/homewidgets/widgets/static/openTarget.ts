import { handleInternalPageNavigate, navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { openOutside } from '@/core/openOutside';
import type { WidgetDetails } from '@/core/types/widget';

/** The only `internal_function` that the app knows. */
const ISSUE_CARD = 'ISSUE_CARD';

/** Opens the first target that the bank has set for the tile. */
export const openTarget = (staticConfig: WidgetDetails['staticConfig'], issueCard: () => void) => {
  const targets: Record<string, (value: string) => unknown> = {
    internal_webpage: (uri) => navigate(ROUTE_NAMES.webView, { uri, title: '' }),
    external_webpage: openOutside,
    internal_page: handleInternalPageNavigate,
    internal_function: (name) => name === ISSUE_CARD && issueCard(),
  };
  for (const [key, open] of Object.entries(targets)) {
    const value = staticConfig?.[key];
    if (value && typeof value === 'string') return void open(value);
  }
};
