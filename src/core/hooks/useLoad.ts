import { useCallback, useEffect, useRef, useState } from 'react';
import { reportUnlessTold } from '../net/errors';

interface Loaded<Data> {
  /** The newest answer; it stays while the next one loads, and when that fails. */
  data: Data | undefined;
  loading: boolean;
  failed: boolean;
}

/**
 * Loads on mount, whenever `load` changes, and at `reload()`. Only the newest call counts:
 * an answer that a newer call has overtaken changes nothing, not even `loading`.
 */
export function useLoad<Data>(load: () => Promise<Data>): Loaded<Data> & { reload: () => Promise<void> } {
  const [state, setState] = useState<Loaded<Data>>({ data: undefined, loading: true, failed: false });
  const newest = useRef(0);

  const reload = useCallback(async () => {
    const call = ++newest.current;
    const isNewest = () => call === newest.current;
    setState((before) => (before.loading ? before : { ...before, loading: true }));
    try {
      const data = await load();
      if (isNewest()) setState({ data, loading: false, failed: false });
    } catch (error) {
      reportUnlessTold(error);
      if (isNewest()) setState((before) => ({ ...before, loading: false, failed: true }));
    }
  }, [load]);

  useEffect(() => {
    void reload();
    return () => {
      newest.current += 1;
    };
  }, [reload]);

  return { ...state, reload };
}
