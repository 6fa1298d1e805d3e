import type { Preference } from '../types/user';
import { pathTo, PREFERENCE } from './endpoints';
import { HttpService } from './HttpService';

interface Preferences {
  /** A ratio from 0.9 to 1.2. */
  FONT_SIZE: { value: number };
  /** `forceIgnoreOtp` tells the bank to require no one-time code. */
  BIOMETRIC_AUTH_ON_TRX: { value: 'true' | 'false'; forceIgnoreOtp: boolean };
}

export const PreferenceApi = {
  getPreference: () => HttpService.get<Preference[]>(PREFERENCE, { none: [] }),

  updatePreference: <Key extends keyof Preferences>(key: Key, body: Preferences[Key]) =>
    HttpService.put<Pick<Preferences[Key], 'value'>>(pathTo(PREFERENCE, key), body),

  setPreference: (body: Preference) => HttpService.post<unknown>(PREFERENCE, body),

  deletePreference: (key: string) => HttpService.delete<unknown>(pathTo(PREFERENCE, key)),
};
