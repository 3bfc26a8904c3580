import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results/phone',
  fullyParallel: true,
  workers: 4,
  timeout: 180_000, // busy machines are slow
  expect: { timeout: 30_000 },
  reporter: 'line',
  projects: [{ name: 'ios' }, { name: 'android' }],
})
