import './install.mjs';
import { giveUp, run } from './steps.mjs';

const { buildWeb } = await import('./web.mjs');
const site = await buildWeb().catch((error) => giveUp(error.message));
const { code } = await run(['--import', 'tsx', 'bank/main.ts', site], { show: true });
process.exitCode = code;
