import { useCallback, useEffect, useRef, useState } from 'react';
import { reportUnlessTold } from '../net/errors';
import { isAskedQuietly } from '../net/quietly';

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
 * goes through `useLastKnown`. `quietly(reload)` is for what the customer hasn't asked for: if it fails, `data` still
 * counts, and `failed` isn't set.
 */
export function useLoad<Data>(load: () => Promise<Data>): Loaded<Data> & { reload: () => Promise<void> } {
  const [state, setState] = useState<Loaded<Data> & { load: typeof load }>({ ...BEGUN, load });
  const latest = useRef(load);
  const newest = useRef(0);

  // Stable, and always asks the latest question: an action that began before `load` changed may call it afterwards.
  const reload = useCallback(async () => {
    const asked = latest.current;
    const call = ++newest.current;
    const isNewest = () => call === newest.current;
    const isQuiet = isAskedQuietly();
    setState((before) => {
      if (before.load !== asked) return { ...BEGUN, load: asked };
      return before.loading ? before : { ...before, loading: true };
    });
    try {
      const data = await asked();
      if (isNewest()) setState({ load: asked, data, loading: false, failed: false });
    } catch (error) {
      reportUnlessTold(error);
      if (!isNewest()) return;
      setState((before) => ({
        ...before,
        loading: false,
        failed: before.failed || !isQuiet || before.data === undefined,
      }));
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
