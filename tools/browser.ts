import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => NAMES.map((name) => join(folder, name)))
    .find((file) => existsSync(file));

/** The Chromium that CHROMIUM names or that is on PATH. On Debian root gets one installed. */
function findBrowser(): string {
  const found = process.env.CHROMIUM || onPath();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    for (const command of ['update', 'install -y --no-install-recommends chromium']) {
      execFileSync('apt-get', ['-qq', ...command.split(' ')], { stdio: 'inherit' });
    }
    const installed = onPath();
    if (installed) return installed;
  }
  throw new Error('This needs Chromium: install it, or name its program in the environment variable CHROMIUM.');
}

export const openBrowser = (args: string[] = []): Promise<Browser> =>
  chromium.launch({ executablePath: findBrowser(), args });
