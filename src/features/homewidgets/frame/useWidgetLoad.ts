import { useAppSelector } from '@/core/statestore/store';
import { useChange } from '@/core/hooks/useChange';
import { useLoad } from '@/core/hooks/useLoad';

/** Loads when the widget is made, and again whenever Home is refreshed. */
export function useWidgetLoad<Data>(load: () => Promise<Data>) {
  const loaded = useLoad(load);
  useChange(
    useAppSelector((state) => state.app.widgetsFlag),
    () => void loaded.reload(),
  );
  return loaded;
}
