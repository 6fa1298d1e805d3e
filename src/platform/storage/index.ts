import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Storage } from './types';

export const storage: Storage = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: (key) => AsyncStorage.removeItem(key),
  listen: () => () => undefined,
};
