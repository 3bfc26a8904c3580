import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results/phone',
  fullyParallel: true,
  workers: 4,
  reporter: 'line',
  projects: [{ name: 'ios' }, { name: 'android' }],
})
