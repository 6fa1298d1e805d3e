import { useSyncExternalStore } from 'react';
import { useAppSelector } from '@/core/statestore/store';
import { appState } from '@/platform/appstate';
import { Blur } from './Blur';

/**
 * Hides the page in the system's app switcher, whose picture is taken when the app goes to the background. The prompt
 * for Face ID makes the app inactive too, but must not blur it.
 */
export const PrivacyBlur = () => {
  const isAsking = useAppSelector((state) => state.app.biometricPrompt);
  const state = useSyncExternalStore(appState.listen, appState.current);
  return state === 'background' || (state === 'inactive' && !isAsking) ? <Blur tint="light" /> : null;
};
