import { defineConfig } from '@playwright/test'
import type { Model } from './journeys/fixtures'

export default defineConfig<Model>({
  testDir: '.',
  outputDir: '../test-results/phone',
  fullyParallel: true,
  workers: 4,
  timeout: 180_000, // busy machines are slow
  expect: { timeout: 30_000 },
  reporter: 'line',
  projects: [
    { name: 'ios', use: { platform: 'ios' } },
    { name: 'android', use: { platform: 'android' } },
    // Only journeys whose last button is easily out of reach on small phones
    { name: 'small', use: { platform: 'android', size: { width: 360, height: 640 } }, grep: /@small/ },
  ],
})
