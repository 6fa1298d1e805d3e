import { Linking } from 'react-native';
import { newChannel } from '../channel';
import { checkSafe } from './safe';
import type { Links } from './types';

const incoming = newChannel<string>();
Linking.addEventListener('url', ({ url }) => incoming.send(url));
void Linking.getInitialURL().then((url) => url && incoming.send(url));

export const links: Links = {
  listen: incoming.listen,
  open: async (address) => {
    checkSafe(address);
    await Linking.openURL(address);
  },
};
