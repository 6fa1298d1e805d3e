import { loadAsync } from 'expo-font';
import type { PrepareFonts, RegisterFonts } from './types';

export const registerFonts: RegisterFonts = (fonts) => loadAsync({ ...fonts });

// Phones have loaded all of them before the first text.
export const prepareFonts: PrepareFonts = () => undefined;
