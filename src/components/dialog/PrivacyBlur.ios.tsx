import { useSyncExternalStore } from 'react';
import { useAppSelector } from '@/core/statestore/store';
import { appState } from '@/platform/appstate';
import { Blur } from './Blur';

/**
 * Hides the page from whoever looks through the apps; the picture for that list is taken in the background.
 * The system's own question for a face makes the app inactive too.
 */
export const PrivacyBlur = () => {
  const isAsking = useAppSelector((state) => state.app.biometricPrompt);
  const state = useSyncExternalStore(appState.listen, appState.current);
  return state === 'background' || (state === 'inactive' && !isAsking) ? <Blur tint="light" /> : null;
};
