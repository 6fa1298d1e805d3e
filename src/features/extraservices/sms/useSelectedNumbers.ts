import { useRef, useState } from 'react';
import { recordsIn } from '@/core/util/records';
import type { DepositEntry, NumberRecord } from './api';
import { holds } from './subscription';
import { switchNumber, tellOutcome, type NumberState } from './switchNumber';

/**
 * The numbers that get a deposit's messages. A number must never be shown as off while it may still get them. So a
 * switch is shown at once, but the requests for a number run one after another, and a number whose state is unknown is
 * shown as on.
 */
export const useSelectedNumbers = ({ deposit: { accountNumber: deposit }, phoneNumbers }: DepositEntry) => {
  const [selected, setSelected] = useState(() => recordsIn(phoneNumbers));
  /** The state that the customer last asked for, for each number with a running request. */
  const wishes = useRef(new Map<string, 'on' | 'off'>()).current;

  const show = (number: NumberRecord, isOn: boolean) =>
    setSelected((before) => {
      if (holds(before, number.phoneNumber) === isOn) return before;
      return isOn ? [...before, number] : before.filter(({ phoneNumber }) => phoneNumber !== number.phoneNumber);
    });

  const toggle = async (number: NumberRecord) => {
    const { phoneNumber } = number;
    const pending = wishes.get(phoneNumber);
    const wasOn = pending ? pending === 'on' : holds(selected, phoneNumber);
    const wish = wasOn ? 'off' : 'on';
    wishes.set(phoneNumber, wish);
    show(number, !wasOn);
    if (pending) return;

    let sent: 'on' | 'off';
    let state: NumberState;
    do {
      sent = wishes.get(phoneNumber) ?? wish;
      state = await switchNumber(deposit, number, sent);
    } while (state === sent && wishes.get(phoneNumber) !== sent);
    wishes.delete(phoneNumber);
    show(number, state !== 'off');
    tellOutcome(state, sent);
  };

  return { selected, toggle, select: (number: NumberRecord) => show(number, true) };
};
