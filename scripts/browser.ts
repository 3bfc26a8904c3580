import { execFileSync, execSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { chromium } from '@playwright/test'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

/** Chromium from the setting CHROMIUM, else from the PATH, else the one that Playwright has installed. */
export const findBrowser = () =>
  process.env.CHROMIUM ||
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(existsSync) ||
  [chromium.executablePath()].find(existsSync)

/** With apt, the system's package installs all libraries too. */
const install = () =>
  process.getuid?.() === 0 && existsSync('/etc/debian_version')
    ? execSync('apt-get update -q && apt-get install -yq chromium', { stdio: 'inherit' })
    : execFileSync('npx', ['playwright', 'install', 'chromium'], { stdio: 'inherit' })

export function ensureBrowser() {
  if (findBrowser()) return
  try {
    install()
  } catch {
    throw new Error('The journeys need Chromium. Install it, or set CHROMIUM to the path of a Chrome or Chromium.')
  }
}
