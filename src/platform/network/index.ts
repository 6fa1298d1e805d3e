/*
 * Asks the library for the current state; an unknown connection, null, counts as online.
 */
import { fetch } from '@react-native-community/netinfo';
import type { Network } from './types';

export const network: Network = {
  isOnline: async () => (await fetch()).isConnected !== false,
};
