import { useEffect, useState, type ComponentType } from 'react';
import { tooLate } from '@/core/navigation/screenLoader';
import { session } from '@/core/session';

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
  /** Called when the sheet's code isn't loaded in time, as in a browser without a connection. */
  onFail: (payload: Payload) => void;
}

/** Opens a sheet at each of its events. The sheet's code is loaded with the first event. */
export const SheetOnEvent = <Payload,>({ listen, load, onFail }: Props<Payload>) => {
  const [shown, setShown] = useState<{ Sheet: ComponentType<SheetOfEvent<Payload>>; opening: Opening<Payload> }>();

  useEffect(() => {
    let openings = 0;
    const open = async (payload: Payload) => {
      const opening = { number: ++openings, payload };
      const signInCount = session.signInCount();
      const file = await Promise.race([load(), tooLate()]).catch(() => false as const);
      // The sheet may name the customer's phone number, and would lie over the next sign-in.
      if (signInCount !== session.signInCount()) return;
      if (file) setShown({ Sheet: file.default, opening });
      else onFail(payload);
    };
    return listen((payload) => void open(payload));
  }, [listen, load, onFail]);

  const forget = (closed: Opening<Payload>) => setShown((now) => (now?.opening === closed ? undefined : now));

  return shown && <shown.Sheet opening={shown.opening} onClosed={forget} />;
};
