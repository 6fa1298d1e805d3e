import { useAppSelector } from '../statestore/store';
import { useChange } from './useChange';
import { useCurrent } from './useCurrent';

/**
 * For Home's widgets and the accounts' tabs: like `useCurrent`, but it loads also behind another page, and when the
 * customer asks for fresh figures (`refreshFigures`).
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
