import { createContext, use, useContext, useReducer, type ComponentType, type FunctionComponent } from 'react';
import { crashReports } from '@/platform/crashreports';

/** Stands in place of a screen whose code didn't come: in a browser, without a connection. */
export const NotLoaded = createContext<ComponentType<{ onRetry: () => void }>>(() => null);

export const loadedWhenOpened = <Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>): FunctionComponent<Props> => {
  let code: Promise<ComponentType<Props> | undefined> | undefined;
  const get = () =>
    (code ??= load().then(
      (file) => file.default,
      (error: unknown) => void crashReports.report(error),
    ));

  return function LoadedScreen(props) {
    const [, tryAgain] = useReducer((tries: number) => tries + 1, 0);
    const Excuse = useContext(NotLoaded);
    const Screen = use(get());
    if (Screen) return <Screen {...props} />;
    return (
      <Excuse
        onRetry={() => {
          code = undefined;
          tryAgain();
        }}
      />
    );
  };
};
