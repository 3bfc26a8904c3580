import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'

/** Puts a compressed copy beside every text of the web build, for servers to send. */
for (const name of readdirSync('dist-web', { recursive: true, encoding: 'utf8' })) {
  const path = join('dist-web', name)
  if (/\.(js|css|html|json|svg)$/.test(name)) writeFileSync(`${path}.gz`, gzipSync(readFileSync(path), { level: 9 }))
}
