import { useAppSelector } from '../statestore/store';
import { useChange } from './useChange';
import { useCurrent } from './useCurrent';

/**
 * For Home's widgets and the accounts' tabs: like `useCurrent`, but it loads also behind another page, and at a signal.
 * That of the widgets comes when Home is pulled down, that of the tabs when a receipt is left, and then both do.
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
