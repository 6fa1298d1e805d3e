import { createContext, useContext, useEffect, useState, type ComponentType, type FunctionComponent } from 'react';
import { crashReports } from '@/platform/crashreports';

/** Rendered in place of a screen whose code couldn't be loaded, as in a browser without a connection. */
export const NotLoaded = createContext<ComponentType<{ onRetry: () => void }>>(() => null);

/** Rendered in place of a navigator's screen while its code loads. Sheets and parts of a page render nothing then. */
export const StillLoading = createContext<ComponentType>(() => null);

export interface LoadedScreen<Props> extends FunctionComponent<Props> {
  /** Loads the code in advance, so that the screen opens at once. Resolves with false if that fails. */
  prepare: () => Promise<boolean>;
  isLoaded: () => boolean;
}

/**
 * A screen whose code is loaded when it is first opened. It doesn't use `React.lazy`, whose Suspense can show it 300 ms
 * late.
 */
export const lazyScreen = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): LoadedScreen<Props> => {
  let loading: Promise<boolean> | undefined;
  let loaded: ComponentType<Props> | undefined;

  const prepare = () =>
    (loading ??= load().then(
      (file) => {
        loaded = file.default;
        return true;
      },
      (error: unknown) => {
        // The next attempt to open the screen loads it again.
        loading = undefined;
        crashReports.report(error);
        return false;
      },
    ));

  const Screen: FunctionComponent<Props> = (props) => {
    const [state, setState] = useState<'waiting' | 'settled'>(loaded ? 'settled' : 'waiting');
    const Excuse = useContext(NotLoaded);
    const Waiting = useContext(StillLoading);

    useEffect(() => {
      if (state === 'waiting') void prepare().then(() => setState('settled'));
    }, [state]);

    const Loaded = loaded;
    if (Loaded) return <Loaded {...props} />;
    if (state === 'settled') return <Excuse onRetry={() => setState('waiting')} />;
    return 'navigation' in props ? <Waiting /> : null;
  };
  return Object.assign(Screen, { prepare, isLoaded: () => loaded !== undefined });
};
