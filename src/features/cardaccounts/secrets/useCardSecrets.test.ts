import { act, renderHook } from '@testing-library/react-native';
import { useCardSecrets } from './useCardSecrets';
import { validators, type SecretField } from './validators';

type Expiry = { month?: string | number; year?: string | number };

async function start(initialProps: Expiry) {
  const hook = await renderHook((expiry: Expiry) => useCardSecrets(validators, expiry), { initialProps });
  const type = (name: SecretField, text: string) => act(() => hook.result.current.field(name).onChangeText(text));
  const check = async () => {
    let proof: unknown;
    await act(() => void (proof = hook.result.current.check()));
    return proof;
  };
  return { ...hook, type, check };
}

it('follows a record that comes late, and sends a typed month with two digits', async () => {
  const { rerender, type, check } = await start({});
  await rerender({ month: '11', year: '03' });
  await type('ccv2', '123');
  await type('password', '54321');
  await type('month', '7');
  expect(await check()).toEqual({ cvv2: '123', expDate: '0307', pin: '54321' });
});

it('takes an expiry that the bank writes as numbers', async () => {
  const { result } = await start({ month: 7, year: 8 });
  expect(result.current.proof.expDate).toBe('0807');
});

it('refuses a short CVV2, and forgets all but the expiry', async () => {
  const { result, type, check } = await start({ month: '11', year: '03' });
  await type('ccv2', '12');
  await type('password', '54321');
  await type('year', '06');
  expect(await check()).toBeUndefined();
  expect(result.current.field('ccv2').validation?.message).toBe(' باید حداقل 3 کاراکتر باشد.');

  await act(() => result.current.forget());
  expect((['ccv2', 'password', 'year'] as const).map((name) => result.current.field(name).value)).toEqual([
    '',
    '',
    '06',
  ]);
});
