import { Clock } from './clock';
import { configuration, type Configuration } from './configuration';
import { Phones } from './phones';

/** Everything the bank remembers. It is opened anew at every start and every reset, and always says the same. */
export type Books = {
  clock: Clock;
  config: Configuration;
  phones: Phones;
};

export function openBooks(clock = new Clock()): Books {
  return { clock, config: configuration(), phones: new Phones() };
}
