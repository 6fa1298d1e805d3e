// Starts the gallery, which shows the kit's components in all their states, together with the practice bank.
import './install.mjs';
import { giveUp, run } from './steps.mjs';

const { buildGallery } = await import('./web.mjs');
const site = await buildGallery().catch((error) => giveUp(error.message));
const { code } = await run(['--import', 'tsx', 'bank/main.ts', site], { show: true });
process.exitCode = code;
