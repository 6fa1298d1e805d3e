import { loadAsync } from 'expo-font';
import type { PrepareFonts, RegisterFonts } from './types';

export const registerFonts: RegisterFonts = (fonts) => loadAsync({ ...fonts });

// Phones load all fonts before the first text is rendered.
export const prepareFonts: PrepareFonts = () => undefined;
