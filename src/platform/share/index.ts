import { writeAsStringAsync } from 'expo-file-system/legacy';
import { shareAsync } from 'expo-sharing';
import { Share as System } from 'react-native';
import { placeInCache } from '../files/cache';
import { os } from '../os';
import { oneText, readFile } from './content';
import type { Share } from './types';

export const share: Share = {
  text: async (text) => {
    const { title, message, url } = text;
    // Android shares only the message, so the address becomes a part of it.
    const content = os === 'ios' && url ? { title, message, url } : { title, message: oneText(text) };
    await System.share(content, { dialogTitle: title }).catch(() => undefined);
    return 'offered';
  },
  file: async (shared) => {
    const { name, type, base64 } = readFile(shared);
    // The file stays after the sheet has closed, because the other app may read it later.
    const file = await placeInCache(name);
    await writeAsStringAsync(file, base64, { encoding: 'base64' });
    await shareAsync(file, { mimeType: type, dialogTitle: shared.name });
    return 'offered';
  },
};
