import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { WIDGETS_TYPES, type WidgetType } from '@/core/constants/widgets';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { WidgetsApi } from '../api';
import { session } from '@/core/session';
import { useAppSelector } from '@/core/statestore/store';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLockedRequest } from '@/core/hooks/useLocked';

/** These widgets open their web page themselves. */
const OPENS_ITSELF: readonly WidgetType[] = [WIDGETS_TYPES.KUKNOS_WALLET, WIDGETS_TYPES.MIRVO_CARD];

/** The bank's web page that a widget opens. Its address is loaded when the widget is pressed. */
export function usePageBehind(type: WidgetType) {
  const id = useAppSelector((state) => state.widgets.widgetId[type]);
  const hasPage = useAppSelector((state) => state.widgets.details[type]?.hasMetaData);
  const isMounted = useIsMounted();
  const home = use(NavigationContext);

  const [open, isAsking] = useLockedRequest(async () => {
    if (!hasPage || id === undefined) return undefined;
    const { data: uri } = await WidgetsApi.getMetaData(id);
    // Home stays mounted below other screens, and an address that comes late must not cover the screen that is open by
    // now.
    if (!isMounted.current || !session.isOpen() || home?.isFocused() === false) return undefined;
    if (OPENS_ITSELF.includes(type)) return uri;
    navigate(ROUTE_NAMES.webView, { uri });
    return undefined;
  });
  return { isAsking, open };
}
