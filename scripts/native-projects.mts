import { execFileSync } from 'node:child_process'
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'

/** Generates the native projects in a temporary folder, to check the app's configuration. */
const folder = mkdtempSync(join(tmpdir(), 'tolva-native-'))
try {
  for (const name of ['app.config.ts', 'assets', 'config', 'package.json'])
    cpSync(name, join(folder, name), { recursive: true })
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'))
  execFileSync('expo', ['prebuild', '--no-install'], { cwd: folder, stdio: 'inherit' })
} finally {
  rmSync(folder, { recursive: true, force: true })
}
