import { PASSWORD, PEOPLE } from './seed/people';
import { serve } from './serve';

const port = Number(process.env.PORT ?? 4173);

const row = (identifier: string, phoneNumber: string, password: string, note: string) =>
  `  ${identifier.padEnd(15)}${phoneNumber.padEnd(14)}${password.padEnd(13)}${note}`.trimEnd();

function greeting(url: string): string {
  const rows = Object.values(PEOPLE).map(({ nationalCode, foreignId = '', phoneNumber, password, note }) =>
    row(nationalCode || foreignId, phoneNumber, password === null ? '-' : PASSWORD, note),
  );
  return [
    '',
    `  Tavoro is at ${url}`,
    '',
    row('Sign in as', 'Mobile', 'Password', ''),
    ...rows,
    '',
    '  Any other national code signs up a new customer. The codes sent by SMS appear here:',
    '',
  ].join('\n');
}

async function main(webRoot?: string): Promise<void> {
  const bank = await serve(webRoot, { port, print: (line) => console.log(`  ${line}`) });
  console.log(greeting(bank.url));
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void bank.close().then(() => process.exit(0)));
}

main(process.argv[2]).catch((error: NodeJS.ErrnoException) => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${port} is taken. Choose another one: PORT=${port + 1}` : error);
  process.exit(1);
});
