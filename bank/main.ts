/*
 * Starts the practice bank from the command line, with the folder of a web build as an optional
 * argument. Once a port is found, it prints who can sign in and lets the staff do a round every
 * second. A failed start ends with advice for known error codes, or else with the error itself.
 */
import { PASSWORD, PEOPLE } from './seed/people';
import { serve, type Bank } from './serve';
import { staffRound } from './staff';

const port = Number(process.env.PORT ?? 4173);

const row = (name: string, identifier: string, phoneNumber: string, password: string, note: string) =>
  `  ${name.padEnd(9)}${identifier.padEnd(15)}${phoneNumber.padEnd(14)}${password.padEnd(13)}${note}`.trimEnd();

const capitalised = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

function greeting(place: string): string {
  // A person without a national code is listed with the foreign one. The password column shows the
  // shared PASSWORD, or a dash for somebody whose password is null.
  const rows = Object.entries(PEOPLE).map(([name, { nationalCode, foreignId = '', phoneNumber, password, note }]) =>
    row(capitalised(name), nationalCode || foreignId, phoneNumber, password === null ? '-' : PASSWORD, note),
  );
  return [
    '',
    `  ${place}`,
    '',
    row('', 'Sign in as', 'Mobile', 'Password', ''),
    ...rows,
    '',
    '  Any other national code signs up a new customer. For the foreigner, first press «ورود اتباع».',
    '  A browser stays with its customer: open a private window to be another one.',
    '  Cards, bills, cheques and other things to try are listed in bank/README.md.',
    '',
    "  Every SMS appears here: the codes, and what the bank's staff decide within a minute of being asked.",
    '',
  ].join('\n');
}

/** Takes the next port if this one is taken, unless `PORT` asks for it. */
const open = (webRoot: string | undefined, at: number): Promise<Bank> =>
  serve(webRoot, { port: at, print: (line) => console.log(`  ${line}`) }).catch((error: NodeJS.ErrnoException) => {
    // If 4173 is taken, 4174 is tried, and so on. Other errors, and a taken port that PORT asked
    // for, go on to the catch of `main`.
    if (error.code !== 'EADDRINUSE' || process.env.PORT) throw error;
    return open(webRoot, at + 1);
  });

async function main(webRoot?: string): Promise<void> {
  const bank = await open(webRoot, port);
  console.log(greeting(`${webRoot ? 'Tavoro' : 'The practice bank'} is at ${bank.url}`));
  setInterval(() => staffRound(bank.steer.books), 1000);
  // The explicit exit is needed because the interval would keep the process running. A second
  // signal of the same kind finds no listener and ends the process at once.
  for (const signal of ['SIGINT', 'SIGTERM'] as const)
    process.once(signal, () => void bank.close().then(() => process.exit(0)));
}

const CURES: Record<string, string> = {
  EADDRINUSE: `Port ${port} is taken. Choose another one: PORT=${port + 1}`,
  EACCES: `Port ${port} is reserved for the system. Choose another one: PORT=4173`,
  ERR_SOCKET_BAD_PORT: `PORT is "${process.env.PORT}". It has to be a number below 65536: PORT=4173`,
};

main(process.argv[2]).catch((error: NodeJS.ErrnoException) => {
  console.error(CURES[error.code ?? ''] ?? error);
  process.exit(1);
});
