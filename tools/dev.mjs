// Starts the app with live reload, together with the practice bank.
import './install.mjs';
import { run } from './steps.mjs';

// Not one of the next ports after 4173, which `npm start` and `npm run gallery` take.
const BANK_PORT = process.env.BANK_PORT ?? '4273';
const bank = run(['--import', 'tsx', '--watch-path=bank', 'bank/main.ts'], { show: true, env: { PORT: BANK_PORT } });
const app = run(['node_modules/expo/bin/cli', 'start', '--web', '--port', process.env.PORT ?? '8081'], {
  show: true,
  env: {
    ENV: process.env.ENV ?? 'DEVELOPMENT',
    BANK_PORT,
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    BROWSER: process.env.BROWSER ?? 'none',
  },
});
await Promise.race([bank, app]);
process.kill(process.pid, 'SIGTERM');
