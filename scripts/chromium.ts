import { spawnSync } from 'node:child_process'

/** The browser that CHROMIUM names, or the one on the PATH. */
export function findChromium(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  return ['chromium', 'chromium-browser', 'google-chrome']
    .map((name) => spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim())
    .find(Boolean)
}

/** Installs the browser where that needs no question: as root on a Debian-like system. */
export function installChromium() {
  const run = (...args: string[]) =>
    spawnSync('apt-get', args, {
      stdio: 'inherit',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    }).status === 0
  const installed =
    process.getuid?.() === 0 &&
    run('update', '-qq') &&
    run('install', '-y', '-qq', '--no-install-recommends', 'chromium', 'fonts-liberation')
  if (!installed) throw new Error('The journeys need Chromium: install it, or name it in CHROMIUM.')
}
