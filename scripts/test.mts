import { spawn } from 'node:child_process'
import { mkdirSync, rmSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { type Count, type Part, parts } from './test-parts'

// Expo then ignores `.env`: the tests must not reach a production server.
process.env.EXPO_NO_DOTENV = '1'

const seconds = (since: number) => `${Math.round((Date.now() - since) / 1000)} s`

/** Runs a part; its output is shown only if it fails. */
async function run({ name, command, count }: Part): Promise<Count> {
  const started = Date.now()
  let log = ''
  const child = spawn(command, { shell: true, stdio: ['ignore', 'pipe', 'pipe'] })
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (log += text))
  const code = await new Promise((done) => child.on('close', done))

  const counted = readCount(count) ?? { passed: 1, failed: 0 }
  if (code === 0) {
    console.log(`✓ ${name.padEnd(8)} ${seconds(started).padStart(6)}${count ? `  ${counted.passed} tests` : ''}`)
    return counted
  }
  console.log(`\n✗ ${name} failed after ${seconds(started)}: ${command}\n${log}`)
  return { passed: count ? counted.passed : 0, failed: Math.max(1, counted.failed) }
}

/** Undefined when the runner crashed before writing results. */
function readCount(count: Part['count']) {
  try {
    return count?.()
  } catch {
    return undefined
  }
}

const counts = new Map<string, Count>()

const isReady = ({ needs = [] }: Part) => needs.every((name) => counts.get(name)?.failed === 0)

async function runAll(waiting: Part[], atOnce: number) {
  const takeReady = () => {
    const part = waiting.find(isReady)
    if (part) waiting.splice(waiting.indexOf(part), 1)
    return part
  }
  const lane = async () => {
    for (let part = takeReady(); part; part = takeReady()) counts.set(part.name, await run(part))
  }
  await Promise.all(Array.from({ length: atOnce }, lane))
}

const asked = process.argv.slice(2)
const unknown = asked.find((name) => !parts.some((part) => part.name === name))
if (unknown) {
  console.error(`There is no part "${unknown}". The parts are ${parts.map(({ name }) => name).join(', ')}.`)
  process.exit(1)
}
const isWanted = ({ name }: Part) =>
  !asked.length || asked.includes(name) || parts.some((part) => part.needs?.includes(name) && asked.includes(part.name))

rmSync('test-results', { recursive: true, force: true })
mkdirSync('test-results')
const wanted = parts.filter(isWanted)
const started = Date.now()
await runAll(
  wanted.filter(({ isAlone }) => !isAlone),
  Math.max(1, availableParallelism() / 2),
)
await runAll(
  wanted.filter(({ isAlone }) => isAlone),
  1,
)

const sum = (key: keyof Count) => [...counts.values()].reduce((total, count) => total + count[key], 0)
const skipped = wanted.filter(({ name }) => !counts.has(name)).map(({ name }) => name)
if (skipped.length) console.log(`- ${skipped.join(', ')} not run, for want of what failed above`)
console.log(`\nin ${seconds(started)}\ntests: ${sum('passed')} passed, ${sum('failed')} failed`)
process.exitCode = sum('failed') ? 1 : 0
