import { act, screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { appState } from '@/platform/appstate';
import { PrivacyBlur } from './PrivacyBlur.ios';

test.each([
  ['active', false, false],
  ['inactive', false, true],
  ['background', false, true],
  ['inactive', true, false],
  ['background', true, true],
] as const)('an iPhone that is %s (asking for a face: %s) hides the page: %s', (state, biometricPrompt, isHidden) => {
  const current = jest.spyOn(appState, 'current').mockReturnValue('active');
  const listen = jest.spyOn(appState, 'listen').mockReturnValue(() => undefined);
  drawWithStore(<PrivacyBlur />, { app: { biometricPrompt } });
  current.mockReturnValue(state);
  act(() => listen.mock.lastCall?.[0](state));
  expect(screen.toJSON() !== null).toBe(isHidden);
});
