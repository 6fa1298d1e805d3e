import { useRef, useState } from 'react';
import { reportUnlessTold } from '@/core/net/errors';
import { recordsIn } from '@/core/util/records';
import { TesmoApi, type DepositEntry, type NumberRecord } from './api';
import { showSaved } from './subscription';

export const holds = (numbers: readonly NumberRecord[], phoneNumber: string) =>
  numbers.some((number) => number.phoneNumber === phoneNumber);

/**
 * The numbers that get a deposit's messages. A switch shows at once, but a number's requests go one after another: if
 * they overtook each other, the chip could say off while that phone still gets the messages.
 */
export const useSelectedNumbers = ({ deposit: { accountNumber: deposit }, phoneNumbers }: DepositEntry) => {
  const [selected, setSelected] = useState(() => recordsIn(phoneNumbers));
  /** What the customer last asked for, of each number whose request is under way. */
  const wishes = useRef(new Map<string, boolean>());

  const show = (number: NumberRecord, isOn: boolean) =>
    setSelected((before) => {
      const others = before.filter(({ phoneNumber }) => phoneNumber !== number.phoneNumber);
      return isOn ? [...others, number] : others;
    });

  const toggle = async (number: NumberRecord) => {
    const { phoneNumber, color } = number;
    const isUnderWay = wishes.current.has(phoneNumber);
    const wasOn = wishes.current.get(phoneNumber) ?? holds(selected, phoneNumber);
    wishes.current.set(phoneNumber, !wasOn);
    show(number, !wasOn);
    if (isUnderWay) return;

    let confirmed = wasOn;
    try {
      while (wishes.current.get(phoneNumber) !== confirmed) {
        if (confirmed) await TesmoApi.tesmoRemovePhoneNumber({ deposit, phoneNumber });
        else await TesmoApi.tesmoAddPhoneNumber({ deposit, phoneNumber, color });
        confirmed = !confirmed;
      }
      showSaved();
    } catch (error) {
      reportUnlessTold(error);
      show(number, confirmed);
    }
    wishes.current.delete(phoneNumber);
  };

  return { selected, toggle, select: (number: NumberRecord) => show(number, true) };
};
