import { useCallback, useEffect, useRef, useState } from 'react';

interface Loaded<Data> {
  /** The newest answer; it stays while the next is on its way and when that fails. */
  data: Data | undefined;
  loading: boolean;
  failed: boolean;
}

/**
 * Loads when the screen opens, whenever `load` changes, and at `reload()`. Only the newest call counts:
 * an answer that a newer call has overtaken changes nothing, not even `loading`.
 */
export function useLoad<Data>(load: () => Promise<Data>): Loaded<Data> & { reload: () => Promise<void> } {
  const [state, setState] = useState<Loaded<Data>>({ data: undefined, loading: true, failed: false });
  const newest = useRef(0);

  const reload = useCallback(async () => {
    const call = ++newest.current;
    const isNewest = () => call === newest.current;
    setState((before) => ({ ...before, loading: true }));
    try {
      const data = await load();
      if (isNewest()) setState({ data, loading: false, failed: false });
    } catch {
      // The HTTP client has told the customer; the screen only needs to know.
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
