// Installs the project's packages when they are missing or the lock file has changed. Uses nothing but Node.js.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { fingerprint, giveUp, once } from './steps.mjs';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  giveUp(`This is Node.js ${process.versions.node}. Tavoro needs 20.19 or newer: https://nodejs.org`);
}

await once({
  target: 'node_modules/expo',
  input: fingerprint(['package-lock.json', 'patches']),
  title: 'Installing packages (about a minute the first time) …',
  work: () => {
    // An existing folder is completed, not deleted, because another process may be using it.
    const way = existsSync('node_modules/expo') ? 'install' : 'ci';
    const { status, error } = spawnSync('npm', [way, '--no-audit', '--no-fund', '--loglevel=error'], {
      stdio: 'inherit',
      shell: process.platform === 'win32',
    });
    if (error || status !== 0) {
      giveUp(
        'The packages could not be installed; npm says why above.\n' +
          'No network: connect, or set npm\'s proxy. No rights: this folder must belong to you (no "sudo" needed).',
      );
    }
  },
});
