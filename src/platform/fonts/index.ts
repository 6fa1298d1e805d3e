import { loadAsync } from 'expo-font';
import type { RegisterFonts } from './types';

export const registerFonts: RegisterFonts = (fonts) => loadAsync({ ...fonts });
