import { useEffect, useState, type ComponentType } from 'react';

/** An event that opens a sheet. Each has its own number, though it may say the same as the last. */
export interface Opening<Payload> {
  number: number;
  payload: Payload;
}

/** What every such sheet gets. */
export interface SheetOfEvent<Payload> {
  opening: Opening<Payload>;
  /** For a sheet whose payload must not stay in memory once it has closed. */
  onClosed: (opening: Opening<Payload>) => void;
}

export type Listen<Payload> = (open: (payload: Payload) => void) => () => void;

interface Props<Payload> {
  listen: Listen<Payload>;
  load: () => Promise<{ default: ComponentType<SheetOfEvent<Payload>> }>;
  /** In a browser without a connection there is no sheet. */
  onFail: (payload: Payload) => void;
}

/** Listens from the start; the code of the sheet comes with its first event. */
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
