import './install.mjs';
import { giveUp, run } from './steps.mjs';

const { buildWeb } = await import('./web.mjs');
// Not in dist/web, so that a practice build is never published as a release.
const env = { ENV: process.env.ENV ?? 'DEVELOPMENT' };
const site = await buildWeb({ folder: 'dist/practice', env }).catch((error) => giveUp(error.message));
const { code } = await run(['--import', 'tsx', 'bank/main.ts', site], { show: true });
process.exitCode = code;
