import { serve } from './serve';

const port = Number(process.env.PORT ?? 4173);

async function main(webRoot?: string): Promise<void> {
  const bank = await serve(webRoot, { port, print: (line) => console.log(line) });
  console.log(`\n  ${webRoot ? 'Tavoro' : 'The practice bank'} is at ${bank.url}\n`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void bank.close().then(() => process.exit(0)));
}

main(process.argv[2]).catch((error: NodeJS.ErrnoException) => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${port} is taken. Choose another one: PORT=${port + 1}` : error);
  process.exit(1);
});
