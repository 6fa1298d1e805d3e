import './install.mjs';
import { run } from './steps.mjs';

const { buildWeb } = await import('./web.mjs');
const site = await buildWeb();
const { code } = await run(['--import', 'tsx', 'bank/main.ts', site], { show: true });
process.exitCode = code;
