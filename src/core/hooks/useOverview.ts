import { useCurrent } from './useCurrent';
import { useRefreshed, type RefreshFlag } from './useRefreshed';

/**
 * For Home's widgets and the accounts' tabs: like `useCurrent`, but it loads also at `refreshFigures` and, after a change
 * at the bank, behind another page.
 */
export function useOverview<Data>(load: () => Promise<Data>, flag: RefreshFlag = 'widgetsFlag') {
  const loaded = useCurrent(load, { evenBehind: true });
  useRefreshed(flag, loaded);
  return loaded;
}
