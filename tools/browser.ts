import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

const onPath = (names: string[]) =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find((file) => existsSync(file));

/** Finds the Chromium that CHROMIUM names, or one on PATH. */
const findBrowser = () => process.env.CHROMIUM || onPath(NAMES);

/** Installs Chromium if it is missing and root runs this on Debian. It runs before all tests, which start in parallel. */
export default function installBrowser(): void {
  if (findBrowser() || process.getuid?.() !== 0 || !onPath(['apt-get'])) return;
  for (const command of ['update', 'install -y --no-install-recommends chromium'])
    spawnSync('apt-get', ['-qq', ...command.split(' ')], { stdio: 'inherit' });
}

export function openBrowser(args: string[] = []): Promise<Browser> {
  installBrowser();
  const executablePath = findBrowser();
  if (!executablePath)
    throw new Error('This needs Chromium: install it, or name its program in the environment variable CHROMIUM.');
  return chromium.launch({ executablePath, args });
}
