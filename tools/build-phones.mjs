/*
 * Exports the Android and iOS bundles to one folder once `checkPhoneSettings` has returned; any
 * exit code but 0 gives up with the exporter's output.
 */
import './install.mjs';
import { checkPhoneSettings, expo, giveUp } from './steps.mjs';

checkPhoneSettings();
const folder = 'dist/phones';
console.log('Building the Android and iOS bundles …');
const { code, output } = await expo(['export', '-p', 'android', '-p', 'ios', '--output-dir', folder]);
if (code !== 0) giveUp(`The bundles could not be built:\n${output}`);
console.log(`The bundles are in ${folder}.`);
