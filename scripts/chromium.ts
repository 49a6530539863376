import { spawnSync } from 'node:child_process'

/** Returns the value of `CHROMIUM`, or the path of a browser on the PATH. Undefined if there is none. */
export function findChromium(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  return ['chromium', 'chromium-browser', 'google-chrome']
    .map((name) => spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim())
    .find(Boolean)
}

const run = (command: string, ...args: string[]) =>
  spawnSync(command, args, {
    stdio: 'inherit',
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  }).status === 0

/**
 * Installs Chromium with apt-get, which requires root. If this is not possible, installs Playwright's own browser. Only
 * root can also install the system libraries that this browser needs.
 */
export function installChromium() {
  const isRoot = process.getuid?.() === 0
  const isInstalled =
    (isRoot &&
      run('apt-get', 'update', '-qq') &&
      run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', 'chromium', 'fonts-liberation')) ||
    run(
      process.execPath,
      require.resolve('@playwright/test/cli'),
      'install',
      ...(isRoot ? ['--with-deps'] : []),
      'chromium',
    )
  if (!isInstalled) throw new Error('The journeys need Chromium: install it, or name it in CHROMIUM.')
}
