import { useAppSelector } from '../statestore/store';
import { useChange } from './useChange';
import { useCurrent } from './useCurrent';

/**
 * For Home's widgets and the accounts' tabs: like `useCurrent`, but it loads also behind another page, and at a signal:
 * the widgets when Home is pulled down or a receipt is left, the tabs only at the latter.
 */
export function useOverview<Data>(
  load: () => Promise<Data>,
  signal: 'widgetsFlag' | 'transactionsFLag' = 'widgetsFlag',
) {
  const loaded = useCurrent(load, { evenBehind: true });
  useChange(
    useAppSelector((state) => state.app[signal]),
    () => void loaded.reload(),
  );
  return loaded;
}
