import { PERMISSION_KEYS } from '../constants/permissions';
import { useAppSelector } from '../statestore/store';

/** For a sentence on how to get a deposit: whom the bank has accepted isn't told to prove their identity first. */
export const useWayIn = (sentence: string) =>
  useAppSelector((state) => state.user.permissions.includes(PERMISSION_KEYS.NOT_IN_PERSON_AUTHENTICATION))
    ? sentence
    : sentence.replace(/با احراز هویت،? /, '');
