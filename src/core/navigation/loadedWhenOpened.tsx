import { createContext, use, useContext, useReducer, type ComponentType, type FunctionComponent } from 'react';
import { crashReports } from '@/platform/crashreports';

/** Stands in place of a screen whose code didn't come: in a browser, without a connection. */
export const NotLoaded = createContext<ComponentType<{ onRetry: () => void }>>(() => null);

export interface LoadedScreen<Props> extends FunctionComponent<Props> {
  /** Loads the code of a screen that will soon be opened. It then opens at once. */
  prepare: () => Promise<void>;
}

export const loadedWhenOpened = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): LoadedScreen<Props> => {
  let code: Promise<ComponentType<Props> | undefined> | undefined;
  let loaded: ComponentType<Props> | undefined;
  const get = () =>
    (code ??= load().then(
      (file) => (loaded = file.default),
      (error: unknown) => void crashReports.report(error),
    ));
  const prepare = async () => {
    // Whoever opens the screen later tries again.
    if (!(await get())) code = undefined;
  };

  const Screen: FunctionComponent<Props> = (props) => {
    const [, tryAgain] = useReducer((tries: number) => tries + 1, 0);
    const Excuse = useContext(NotLoaded);
    const Loaded = loaded ?? use(get());
    if (Loaded) return <Loaded {...props} />;
    return (
      <Excuse
        onRetry={() => {
          code = undefined;
          tryAgain();
        }}
      />
    );
  };
  return Object.assign(Screen, { prepare });
};
