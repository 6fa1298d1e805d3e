import { useAppSelector } from '../statestore/store';
import { useChange } from './useChange';
import { useCurrent } from './useCurrent';

/**
 * For Home's widgets and the accounts' tabs: like `useCurrent`, but it loads also behind another page, and whenever Home
 * is refreshed (pulled down, or opened from a receipt).
 */
export function useOverview<Data>(load: () => Promise<Data>) {
  const loaded = useCurrent(load, { evenBehind: true });
  useChange(
    useAppSelector((state) => state.app.widgetsFlag),
    () => void loaded.reload(),
  );
  return loaded;
}
