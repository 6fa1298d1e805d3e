import { handleInternalPageNavigate, navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { openOutside } from '@/core/openOutside';
import { showToast } from '@/core/toast';
import { appLauncher } from '@/platform/applauncher';
import type { LinkConfig } from './requestTypes';

/** Opens the first page that the link's `config` names. Returns false if it names none. */
export function openPage({ external_webpage, internal_webpage, internal_page, title }: LinkConfig): boolean {
  if (external_webpage) void openOutside(external_webpage);
  else if (internal_webpage) navigate(ROUTE_NAMES.webView, { uri: internal_webpage, title });
  else if (internal_page) handleInternalPageNavigate(internal_page);
  else return false;
  return true;
}

function openApp({ packageName = '', applicationName = '' }: LinkConfig) {
  try {
    appLauncher.open(packageName);
  } catch {
    showToast(
      `اپلیکشن ${applicationName} را نصب کنید.`,
      `برای امضای قرارداد به صورت الکترونیک از ${applicationName} استفاده کنید.`,
    );
  }
}

/**
 * For a link that is a field of its own. Besides what `openPage` opens, it can start another app or open one of the
 * bank's static pages.
 */
export function openLink(config: LinkConfig) {
  if (openPage(config)) return;
  if (!config.internal_function) navigate(ROUTE_NAMES.staticPage, { title: config.static ?? '' });
  else if (config.internal_function === 'openApplication') openApp(config);
}
