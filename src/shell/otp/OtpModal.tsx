import { useEffect, useRef } from 'react';
import { TitledSheet } from '@/components';
import type { SheetHandle } from '@/components/sheet/types';
import { eventEmitter } from '@/core/events';
import type { CodeSheet } from '@/core/net/actionOtp';
import { session } from '@/core/session';
import { getAppPin } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { keyboard } from '@/platform/keyboard';
import type { SheetOfEvent } from '../SheetOnEvent';
import { CodeEntry } from './CodeEntry';

/** How long the complete code is shown before it is sent. Whoever closes the sheet by then has cancelled. */
const PAUSE_MS = 400;

/** Asks for the one-time code of an action. Whenever it closes, it emits one event: the code, or that there is none. */
export default function OtpModal({ opening, onClosed }: SheetOfEvent<CodeSheet>) {
  const { data } = opening.payload;
  const dispatch = useAppDispatch();
  const sheet = useRef<SheetHandle>(null);
  const presented = useRef(opening);
  const entry = useRef<{ code: string; validity: number | undefined; action: CodeSheet['data']['action'] }>(undefined);

  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    sheet.current?.present();
    // A code that was typed for the previous request must not confirm this one.
    entry.current = undefined;
    presented.current = opening;
    return () => clearTimeout(pause.current);
  }, [opening]);

  const pauseBefore = (next: () => void) => {
    clearTimeout(pause.current);
    pause.current = setTimeout(next, PAUSE_MS);
  };

  const take = (code: string, validity: number | undefined) => {
    // An SMS can arrive during the animation that closes the sheet.
    if (!sheet.current?.isOpen()) return;
    // An SMS is read under the lock too, where the keyboard belongs to the password.
    if (!session.isLocked()) keyboard.dismiss();
    const send = () => {
      if (!sheet.current?.isOpen()) return;
      if (sheet.current.isDragged()) return pauseBefore(send);
      entry.current = { code, validity, action: data.action };
      sheet.current.dismiss();
    };
    pauseBefore(send);
  };

  const cancel = () => {
    sheet.current?.dismiss();
    data.closeModal?.();
  };

  const answer = () => {
    clearTimeout(pause.current);
    // Removes the request from memory: it may contain a card's second password.
    onClosed(presented.current);
    const given = entry.current;
    entry.current = undefined;
    if (!given) {
      eventEmitter.emit('dismissModal', undefined);
      return;
    }
    const { code, validity, action } = given;
    // The action sends its own requests, which take the code from the store.
    if (action) dispatch(getAppPin({ code, date: new Date(), duration: validity }));
    eventEmitter.emit('otpSubmitted', code);
    action?.();
  };

  return (
    <TitledSheet
      ref={sheet}
      title={data.info?.title || 'کد تایید را وارد کنید.'}
      snapPoints={['80%']}
      bottomOffset={5}
      onClose={cancel}
      onDismiss={answer}
    >
      <CodeEntry key={opening.number} sheet={opening.payload} onCode={take} />
    </TitledSheet>
  );
}
