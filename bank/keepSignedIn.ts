import { createPublicKey } from 'node:crypto';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { deserialize, serialize } from 'node:v8';
import type { Books } from './books';
import { codeOf, type Customer } from './books/customers';
import { devicesOf } from './books/devices';

const savedDevices = (customer: Customer) =>
  devicesOf(customer).map((device) => ({
    ...device,
    publicKey: device.publicKey.export({ type: 'spki', format: 'pem' }),
  }));

/** Keeps everybody signed in while the bank restarts. The file holds their sessions meanwhile. */
export function keepSignedIn({ register, sessions }: Books, file: string): void {
  const saved = existsSync(file) ? deserialize(readFileSync(file)) : [];
  rmSync(file, { force: true }); // After a change of these types it may break a start, but only one.
  for (const [text, token, devices] of saved) {
    const { session } = token;
    session.customer = register.find(codeOf(session.customer)) ?? register.add(session.customer);
    for (const device of devices) device.publicKey = createPublicKey(device.publicKey);
    devicesOf(session.customer).splice(0, Infinity, ...devices);
    sessions.tokens.set(text, token);
  }
  process.once('exit', () => {
    const tokens = [...sessions.tokens].map(([text, token]) => [text, token, savedDevices(token.session.customer)]);
    writeFileSync(file, serialize(tokens));
  });
}
