import { useAppSelector } from '@/core/statestore/store';
import { useChange } from '@/core/hooks/useChange';
import { useCurrent } from '@/core/hooks/useCurrent';

/** Loads when the widget is mounted, whenever Home is refreshed, and immediately after a payment on another page. */
export function useWidgetLoad<Data>(load: () => Promise<Data>) {
  const loaded = useCurrent(load, { evenBehind: true });
  useChange(
    useAppSelector((state) => state.app.widgetsFlag),
    () => void loaded.reload(),
  );
  return loaded;
}
