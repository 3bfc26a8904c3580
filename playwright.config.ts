import { defineConfig } from '@playwright/test'
import { findBrowser } from './scripts/browser'

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  fullyParallel: true,
  retries: process.env.CI ? 1 : 0, // one slow moment of a busy machine fails no build; a repeated failure does
  workers: process.env.START_PORT ? 1 : '75%', // more would only slow each other down
  reporter: 'line',
  // Busy machines are slow.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  use: {
    actionTimeout: 60_000,
    launchOptions: {
      executablePath: findBrowser(),
      // A fake microphone that beeps, with its permission granted.
      args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
    },
    viewport: { width: 390, height: 844 },
    screenshot: 'only-on-failure', // for more add `--trace on`, which makes pages a sixth slower
  },
})
