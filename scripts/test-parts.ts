import { readFileSync } from 'node:fs'
import { exportFor } from './phone-bundles'

export interface Count {
  passed: number
  failed: number
}

export interface Part {
  name: string
  command: string
  /** Parts that must finish first. */
  needs?: string[]
  /** It runs after all others: it measures times. */
  isAlone?: boolean
  /** Test counts from the runner; a part without one is a single check. */
  count?(): Count
}

const results = (name: string) => `test-results/${name}.json`
const readResults = (name: string) => JSON.parse(readFileSync(results(name), 'utf8'))

const countPlaywright = (name: string) => () => {
  const { expected: passed, unexpected: failed } = readResults(name).stats
  return { passed, failed }
}

/** All parts of `npm test`, slowest first, since a few run in parallel. */
export const parts: Part[] = [
  { name: 'web', command: 'npm run build' },
  { name: 'android', command: exportFor('android') },
  { name: 'ios', command: exportFor('ios') },
  {
    name: 'gallery',
    command: 'cd gallery && expo export --dev --no-minify --platform web --output-dir ../dist-gallery',
  },
  {
    name: 'unit',
    command: `jest --json --outputFile=${results('unit')}`,
    count() {
      const { numPassedTests: passed, numFailedTests: failed } = readResults('unit')
      return { passed, failed }
    },
  },
  {
    name: 'phone',
    command: `PLAYWRIGHT_JSON_OUTPUT_FILE=${results('phone')} playwright test --config phone --reporter=line,json`,
    needs: ['android', 'ios'],
    count: countPlaywright('phone'),
  },
  {
    name: 'types',
    command: 'tsc -p tsconfig.web.json && tsc -p tsconfig.ios.json && tsc -p tsconfig.android.json',
  },
  {
    name: 'lint',
    // oxlint knows the types of packages, and so which of their functions return promises.
    command: 'biome check --error-on-warnings . && oxlint --type-aware -A all -D typescript/no-floating-promises',
  },
  { name: 'native', command: 'tsx scripts/native-imports.mts && tsx scripts/native-projects.mts' },
  {
    name: 'e2e',
    command: `tsx scripts/install-browser.mts && PLAYWRIGHT_JSON_OUTPUT_FILE=${results('e2e')} playwright test --reporter=line,json`,
    needs: ['web', 'gallery'],
    isAlone: true,
    count: countPlaywright('e2e'),
  },
]
