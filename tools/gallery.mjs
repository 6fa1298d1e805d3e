// The components of the kit in all their states, beside the practice bank.
import './install.mjs';
import { giveUp, run } from './steps.mjs';

const { buildGallery } = await import('./web.mjs');
const site = await buildGallery().catch((error) => giveUp(error.message));
const { code } = await run(['--import', 'tsx', 'bank/main.ts', site], { show: true });
process.exitCode = code;
