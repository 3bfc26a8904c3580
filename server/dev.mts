import { spawn } from 'node:child_process'
import { createInterface } from 'node:readline'
import { ensureFree, readPort } from './port'
import { welcome } from './welcome'

const port = readPort(8081)
const serverPort = port + 1
await ensureFree(port)
await ensureFree(serverPort)

const server = spawn('tsx', ['watch', '--clear-screen=false', 'server/dev-server.ts'], {
  stdio: ['ignore', 'inherit', 'inherit'],
  env: { ...process.env, PORT: String(serverPort) },
})
const bundler = spawn('expo', ['start', '--port', String(port)], {
  stdio: ['ignore', 'pipe', 'inherit'],
  env: {
    ...process.env,
    EXPO_PUBLIC_SERVER: `http://localhost:${serverPort}`,
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
    EXPO_NO_METRO_LAZY: '1',
  },
})
const programs = [server, bundler]
const end = (signal: NodeJS.Signals) => {
  for (const program of programs) program.kill(signal)
}
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => end(signal))
for (const program of programs)
  program.on('exit', (code) => {
    end('SIGTERM')
    process.exit(code ?? 0)
  })

// Replaces the bundler's long greeting, whose second URL and shortcuts don't apply here. Later output passes through.
let isUp = false
for await (const line of createInterface(bundler.stdout)) {
  if (isUp) console.log(line)
  else if (line.includes('Waiting on')) console.log(welcome(`http://localhost:${port}`))
  isUp ||= line.includes('Logs for your project')
}
