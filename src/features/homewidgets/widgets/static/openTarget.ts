import { handleInternalPageNavigate, navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { openOutside } from '@/core/openOutside';
import type { WidgetDetails } from '@/core/types/widget';

/** What the bank can name in `internal_function`. */
export interface TileFunctions {
  ISSUE_CARD?: () => void;
}

/** Follows the first target that the bank has set for the tile. */
export const openTarget = (staticConfig: WidgetDetails['staticConfig'], functions: TileFunctions) => {
  const targets: Record<string, (value: string) => unknown> = {
    internal_webpage: (uri) => navigate(ROUTE_NAMES.webView, { uri, title: '' }),
    external_webpage: openOutside,
    internal_page: handleInternalPageNavigate,
    internal_function: (name) => name === 'ISSUE_CARD' && functions.ISSUE_CARD?.(),
  };
  for (const [key, open] of Object.entries(targets)) {
    const value = staticConfig?.[key];
    if (value && typeof value === 'string') return void open(value);
  }
};
