import { useRef, useState } from 'react';
import { recordsIn } from '@/core/util/records';
import type { DepositEntry, NumberRecord } from './api';
import { holds } from './subscription';
import { switchNumber, tellOutcome, type NumberState } from './switchNumber';

/**
 * The numbers that get a deposit's messages. A chip must never say off while that phone may still get them. So a switch
 * shows at once, but a number's requests go one after another, and a number whose state is unknown is shown as on.
 */
export const useSelectedNumbers = ({ deposit: { accountNumber: deposit }, phoneNumbers }: DepositEntry) => {
  const [selected, setSelected] = useState(() => recordsIn(phoneNumbers));
  /** What the customer last asked for, of each number whose request is under way. */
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
