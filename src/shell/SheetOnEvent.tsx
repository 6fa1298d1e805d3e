import { useEffect, useState, type ComponentType } from 'react';

/** An event that opens a sheet. The number tells it from an earlier event with the same payload. */
export interface Opening<Payload> {
  number: number;
  payload: Payload;
}

/** The props of a sheet that is opened by an event. */
export interface SheetOfEvent<Payload> {
  opening: Opening<Payload>;
  /** For a sheet whose payload must not stay in memory once it has closed. */
  onClosed: (opening: Opening<Payload>) => void;
}

export type Listen<Payload> = (open: (payload: Payload) => void) => () => void;

interface Props<Payload> {
  listen: Listen<Payload>;
  load: () => Promise<{ default: ComponentType<SheetOfEvent<Payload>> }>;
  /** Called when the sheet's code can't be loaded, as in a browser without a connection. */
  onFail: (payload: Payload) => void;
}

/** Opens a sheet at each of its events. The sheet's code is loaded with the first event. */
export const SheetOnEvent = <Payload,>({ listen, load, onFail }: Props<Payload>) => {
  const [shown, setShown] = useState<{ Sheet: ComponentType<SheetOfEvent<Payload>>; opening: Opening<Payload> }>();

  useEffect(() => {
    let openings = 0;
    return listen((payload) => {
      const opening = { number: ++openings, payload };
      load().then(
        (file) => setShown({ Sheet: file.default, opening }),
        () => onFail(payload),
      );
    });
  }, [listen, load, onFail]);

  const forget = (closed: Opening<Payload>) => setShown((now) => (now?.opening === closed ? undefined : now));

  return shown && <shown.Sheet opening={shown.opening} onClosed={forget} />;
};
