import { os } from '@/platform/os';
import { APP_VERSION } from '../settings';
import type { AppUpdate } from '../types/config';

interface Version {
  /** Major, minor and patch. */
  numbers: number[];
  /** The parts of "beta.1"; a released version has none. */
  early: string[];
}

// The bank may write the oldest version that it allows as a range, ">=1.10.1" or "1.10": the lowest in it counts.
const FORM = /^\s*(?:>=|[~^=v])?\s*(\d+)(?:\.(\d+))?(?:\.(\d+))?(?:-([\w.-]+))?(?:\+[\w.-]+)?\s*$/;

const parse = (text = ''): Version | undefined => {
  const [form, major, minor, patch, early] = FORM.exec(text) ?? [];
  return form
    ? { numbers: [major, minor, patch].map((part) => Number(part ?? 0)), early: early?.split('.') ?? [] }
    : undefined;
};

const isNumber = (part: string) => /^\d+$/.test(part);

/** Compares parts of pre-release names: numbers come before words, and a missing part before any other. */
const compareParts = (one: string | undefined, other: string | undefined) => {
  if (one === undefined || other === undefined) return one === other ? 0 : one === undefined ? -1 : 1;
  if (isNumber(one) && isNumber(other)) return Number(one) - Number(other);
  if (isNumber(one) !== isNumber(other)) return isNumber(one) ? -1 : 1;
  return one === other ? 0 : one < other ? -1 : 1;
};

const compareEarly = (one: string[], other: string[]) => {
  if (!one.length || !other.length) return other.length - one.length;
  const longer = one.length > other.length ? one : other;
  return longer.map((_, index) => compareParts(one[index], other[index])).find(Boolean) ?? 0;
};

const ours = parse(APP_VERSION);

/** Undefined unless this version is newer than the app. `place` is that of the first number that differs. */
const newer = (text: string | undefined) => {
  const version = parse(text);
  if (!version || !ours) return undefined;
  const differences = version.numbers.map((number, place) => number - (ours.numbers[place] ?? 0));
  const place = differences.findIndex(Boolean);
  const isNewer = (differences[place] ?? compareEarly(version.early, ours.early)) > 0;
  return isNewer ? { place, isEarly: version.early.length + ours.early.length > 0 } : undefined;
};

/** This platform's entry: the bank sends two, Android's first, then that of iOS. */
export const choosePlatform = (forceUpdate: readonly AppUpdate[] | undefined): AppUpdate | undefined =>
  forceUpdate?.[os === 'ios' ? 1 : 0];

export const checkForUpdate = (forceUpdate: readonly AppUpdate[] | undefined) => {
  const update = choosePlatform(forceUpdate);
  return Boolean(newer(update?.latestVersion) ?? newer(update?.minimumVersion));
};

/** Whether the bank no longer supports this version, or a new major version is out. */
export const isForceUpdate = (minimumVersion: string | undefined, latestVersion: string | undefined) => {
  const latest = newer(latestVersion);
  return newer(minimumVersion) !== undefined || (latest?.place === 0 && !latest.isEarly);
};

/** Whether there is a new version that customers may install or not. Pre-releases are never offered. */
export const optionalUpdate = (latestVersion: string | undefined) => {
  const latest = newer(latestVersion);
  return latest !== undefined && latest.place > 0 && !latest.isEarly;
};
