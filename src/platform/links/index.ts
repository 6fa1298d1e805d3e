import { Linking } from 'react-native';
import { newChannel } from '../channel';
import { checkSafe } from './safe';
import type { Links } from './types';

const incoming = newChannel<string>();
let latest: string | undefined;
Linking.addEventListener('url', ({ url }) => {
  latest = url;
  incoming.send(url);
});
// A link that comes while the app starts can be reported in both ways.
void Linking.getInitialURL().then((url) => url && url !== latest && incoming.send(url));

export const links: Links = {
  listen: incoming.listen,
  open: async (address) => {
    checkSafe(address);
    await Linking.openURL(address);
  },
};
