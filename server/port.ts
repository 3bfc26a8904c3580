import { once } from 'node:events'
import { createServer } from 'node:net'

export const readPort = (fallback: number) => Number(process.env.PORT || fallback)

/** Exits with an error message about the port, the usual reason why a server doesn't start. */
export const endFor = (port: number) => (error: NodeJS.ErrnoException) => {
  console.error(`Port ${port} cannot be used (${error.code}). Set PORT to another one.`)
  process.exit(1)
}

export async function ensureFree(port: number) {
  const probe = createServer().listen(port)
  await once(probe, 'listening').catch(endFor(port))
  probe.close()
}
