import { execFileSync, execSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { chromium } from '@playwright/test'

/** Chromium without its own windows and menus: a page takes half the processor time. */
const SHELL = 'chromium-headless-shell'
const names = [SHELL, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

/** Chromium from the setting CHROMIUM, else from the PATH, else the one that Playwright has installed. */
export const findBrowser = () =>
  process.env.CHROMIUM ||
  names
    .flatMap((name) => (process.env.PATH ?? '').split(delimiter).map((folder) => join(folder, name)))
    .find(existsSync) ||
  [chromium.executablePath()].find(existsSync)

const hasApt = process.getuid?.() === 0 && existsSync('/etc/debian_version')

/** With apt, the system's package installs all libraries too. */
const install = () =>
  hasApt
    ? execSync(`apt-get update -q && (apt-get install -yq ${SHELL} || apt-get install -yq chromium)`, {
        stdio: 'inherit',
        timeout: 300_000,
      })
    : execFileSync('npx', ['playwright', 'install', 'chromium'], { stdio: 'inherit' })

export function ensureBrowser() {
  const found = findBrowser()
  if (found && (process.env.CHROMIUM || !hasApt || found.endsWith(SHELL))) return
  try {
    install()
  } catch {
    if (found) return
    throw new Error('The journeys need Chromium. Install it, or set CHROMIUM to the path of a Chrome or Chromium.')
  }
}
