import { spawn } from 'node:child_process'
import { createInterface } from 'node:readline'
import { startServer } from './app'
import { endFor, ensureFree, readPort } from './port'
import { welcome } from './welcome'

const port = readPort(8081)
await ensureFree(port)
const server = await startServer({ port: port + 1 }).catch(endFor(port + 1))

const bundler = spawn('expo', ['start', '--port', String(port)], {
  stdio: ['ignore', 'pipe', 'inherit'],
  env: {
    ...process.env,
    EXPO_PUBLIC_SERVER: server.url,
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
    EXPO_NO_METRO_LAZY: '1',
  },
})
bundler.on('exit', (code) => process.exit(code ?? 0))
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => bundler.kill(signal))

// Replaces the bundler's long greeting, whose second URL and shortcuts don't apply here. Later output passes through.
let isUp = false
for await (const line of createInterface(bundler.stdout)) {
  if (isUp) console.log(line)
  else if (line.includes('Waiting on')) console.log(welcome(`http://localhost:${port}`))
  isUp ||= line.includes('Logs for your project')
}
