import { addressOf, fileAddress, isBanksAddress } from './address';

it('asks with what has a value, lists entry by entry', () => {
  expect(addressOf('/transactions/tavoro', { page: 0, type: null, to: undefined, tagNames: ['خانه', 'b'] })).toBe(
    '/api/transactions/tavoro?page=0&tagNames%5B0%5D=%D8%AE%D8%A7%D9%86%D9%87&tagNames%5B1%5D=b',
  );
});

it.each([
  ['/transactions/1', true],
  ['https://evil.example/receipt.pdf', false],
  ['https:/evil.example/receipt.pdf', false],
  ['https:evil.example', false],
  ['HTTPS:\\\\evil.example', false],
])('tokens may go to %s: %s', (path, allowed) => {
  expect(isBanksAddress(addressOf(path))).toBe(allowed);
});

it('gives the address of a file only with the token that opens it', () => {
  expect(fileAddress('file', 'a/b', 't&1')).toBe('/api/files/get/a%2Fb?fileToken=t%261');
  expect(fileAddress('avatar', 7, null)).toBeUndefined();
});
