import { keystore } from '.';

// Behaves like an iPhone's keychain: several keys can have the same tag, and a search finds the oldest.
const mockKeys: string[] = [];
let mockMade = 0;
jest.mock('react-native-rsa-native', () => ({
  RSAKeychain: {
    generateEC: async () => {
      mockKeys.push(btoa(`point ${++mockMade}`));
      return { public: mockKeys[0] };
    },
    deletePrivateKey: async () => void mockKeys.splice(0),
  },
}));

test('a new pair under a known tag is new', async () => {
  expect(await keystore.generate('tag', 'EC')).not.toBe(await keystore.generate('tag', 'EC'));
});
