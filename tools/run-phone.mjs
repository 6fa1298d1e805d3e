// Builds the native app and starts it on a connected phone or a simulator. Further arguments go to Expo's `run`.
import './install.mjs';
import { checkPhoneSettings, run } from './steps.mjs';

const [platform, ...args] = process.argv.slice(2);
const expo = async (...command) => (await run(['node_modules/expo/bin/cli', ...command], { show: true })).code;

checkPhoneSettings();
// The native project is generated again each time. Gradle doesn't notice changed environment variables, and would reuse
// the last bundle with the address of the last bank.
process.exitCode = (await expo('prebuild', '--clean', '-p', platform)) || (await expo(`run:${platform}`, ...args));
