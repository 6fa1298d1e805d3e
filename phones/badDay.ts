import { screen } from '@testing-library/react-native';
import { Loading } from '@/components/lottie/Loading';
import { Glow } from '@/components/skeleton/Glow';
import { isRecord } from '@/core/util/records';
import { report } from './faults';
import type { Spoil } from './standins/network';

/** Changes every value in a JSON answer, at any depth. */
const everyValue =
  (change: (value: unknown) => unknown): Spoil =>
  ({ status, text }) => ({
    status,
    text: /^[[{]/.test(text) ? JSON.stringify(JSON.parse(text), (_, value) => change(value)) : text,
  });

const holdsOthers = (value: unknown) => isRecord(value) || Array.isArray(value);

/**
 * Kinds of spoilt answers. Half of them are tried as Android and half as iOS, because both read answers with the same
 * code.
 */
export const BAD_DAYS: Record<string, Record<string, Spoil>> = {
  android: {
    'every request fails': () => ({ status: 500, text: '' }),
    'every field is null': everyValue((value) => (holdsOthers(value) ? value : null)),
  },
  ios: {
    'every list is empty': everyValue((value) => (Array.isArray(value) ? [] : value)),
    'every field is missing': everyValue((value) => (holdsOthers(value) ? value : undefined)),
  },
};

const NO_WORD = /undefined|null|NaN|\[object/;

interface Element {
  type: unknown;
  props: { children?: unknown; accessibilityLabel?: unknown };
}

const faultOf = ({ type, props }: Element) => {
  if (type === Glow) return 'A skeleton stays for ever.';
  if (type === Loading) return 'A spinner stays for ever.';
  const words = [props.children, props.accessibilityLabel].find(
    (text) => typeof text === 'string' && NO_WORD.test(text),
  );
  return words && `The customer reads "${String(words)}".`;
};

/**
 * Reports what a screen must never show once it has all its answers, whatever these contain: placeholders, spinners,
 * "undefined".
 */
export const inspectAtRest = () => {
  for (const element of screen.UNSAFE_root.findAll(faultOf)) report(String(faultOf(element)));
};

/** Whether a fault is React's warning about keys. Records without ids cause it, and it does no harm. */
export const isAboutKeys = (fault: string) => /with the same key|unique "key"/.test(fault);
