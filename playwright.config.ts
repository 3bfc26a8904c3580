import { defineConfig } from '@playwright/test'
import { findBrowser } from './scripts/browser'

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  fullyParallel: true,
  workers: '50%', // more would only wait for each other: every page keeps two cores busy
  reporter: 'line',
  // A busy machine takes its time.
  timeout: 180_000,
  expect: { timeout: 15_000 },
  use: {
    launchOptions: {
      executablePath: findBrowser(),
      // A microphone that beeps, allowed without asking.
      args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
    },
    viewport: { width: 390, height: 844 },
    trace: { mode: 'retain-on-failure', screenshots: false }, // a film of each page costs half as much as the page
    screenshot: 'only-on-failure',
  },
})
