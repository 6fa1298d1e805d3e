import { useCallback, useEffect, useRef, useState } from 'react';
import { reportUnlessTold } from '../net/errors';

interface Loaded<Data> {
  /** The newest answer; it stays while the next one loads, and when that fails. */
  data: Data | undefined;
  loading: boolean;
  /** Stays true while it loads again: ask `loading` first. */
  failed: boolean;
}

const BEGUN = { data: undefined, loading: true, failed: false };

/**
 * Loads on mount, whenever `load` changes, and at `reload()`. Only the newest call counts: an answer that a newer call
 * has overtaken changes nothing, not even `loading`. A new `load` asks about something else (another account, another
 * number), so the answer to the former one is never returned with it. What should stay in sight until the next answer
 * goes through `useLastKnown`. `reload(false)` is for what the customer hasn't asked for: if it fails, `failed` is set
 * only if there are no data.
 */
export function useLoad<Data>(
  load: () => Promise<Data>,
): Loaded<Data> & { reload: (isWanted?: boolean) => Promise<void> } {
  const [state, setState] = useState<Loaded<Data> & { load: typeof load }>({ ...BEGUN, load });
  const latest = useRef(load);
  const newest = useRef(0);

  // Stable, and always asks the latest question: an action that began before `load` changed may call it afterwards.
  const reload = useCallback(async (isWanted = true) => {
    const asked = latest.current;
    const call = ++newest.current;
    const isNewest = () => call === newest.current;
    setState((before) => {
      if (before.load !== asked) return { ...BEGUN, load: asked };
      return before.loading ? before : { ...before, loading: true };
    });
    try {
      const data = await asked();
      if (isNewest()) setState({ load: asked, data, loading: false, failed: false });
    } catch (error) {
      reportUnlessTold(error);
      const isTold = (before: Loaded<Data>) => isWanted || before.failed || before.data === undefined;
      if (isNewest()) setState((before) => ({ ...before, loading: false, failed: isTold(before) }));
    }
  }, []);

  useEffect(() => {
    latest.current = load;
    void reload();
    return () => {
      newest.current += 1;
    };
  }, [load, reload]);

  const { data, loading, failed } = state.load === load ? state : BEGUN;
  return { data, loading, failed, reload };
}
