/*
 * Turns a press on a service into at most one action. The kinds of link are tried in a fixed order
 * and empty ones are skipped, but the first filled one settles the matter, even if its page is
 * unknown.
 */
import { parentOfTab } from '@/core/navigation/linkedPages';
import { handleInternalPageNavigate, navigate } from '@/core/navigation/navigation';
import { isRouteName, ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { ServiceItem } from '@/core/net/ContentApi';
import { openOutside } from '@/core/openOutside';
import { dialog } from '@/platform/dialog';

/**
 * A name that isn't known here still answers the press, with a dialog of the service's title and
 * text.
 */
const implementFunctionsServices = (name: string, title = '', body?: string) => {
  if (name === 'calculateShaba') navigate(ROUTE_NAMES.inquiryIban, { title });
  else if (name === 'sendFeedback') navigate(ROUTE_NAMES.feedback, { title, body });
  else if (name === 'openingDeposit') navigate(ROUTE_NAMES.auth, {});
  else void dialog.ask({ title, message: body });
};

/** Opens the first link that the service has. A route that this version of the app doesn't know opens nothing. */
export const onServicePress = (item: ServiceItem) => {
  // Turns null into undefined, because the default `title = ''` above applies only to undefined.
  const title = item.title ?? undefined;
  if (item.external_webpage) void openOutside(item.external_webpage);
  else if (item.internal_webpage) navigate(ROUTE_NAMES.webView, { uri: item.internal_webpage, title });
  else if (item.internal_page) {
    const page = item.internal_page;
    // Accepts a route's name or the name of a tab that has a parent route; others are dropped
    // without a message.
    if (isRouteName(page) || parentOfTab(page)) handleInternalPageNavigate(page);
  } else if (item.internal_function) implementFunctionsServices(item.internal_function, title, item.body ?? undefined);
  else if (item.static) navigate(ROUTE_NAMES.staticPage, { title: item.static });
};
