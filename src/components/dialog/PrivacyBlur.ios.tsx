import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/statestore/store';
import { appState } from '@/platform/appstate';
import { Blur } from './Blur';

/** Hides the page from whoever looks through the apps. The system's own question for a face makes the app inactive too. */
export const PrivacyBlur = () => {
  const isAsking = useAppSelector((state) => state.app.biometricPrompt);
  const [state, setState] = useState(appState.current);
  useEffect(() => appState.listen(setState), []);
  return state === 'inactive' && !isAsking ? <Blur tint="light" /> : null;
};
