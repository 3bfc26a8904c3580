import { execFileSync } from 'node:child_process'
import { copyFileSync, mkdtempSync, readdirSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'

/** Generates the native projects in a passing place, to see that the app's configuration gives any. */
const folder = mkdtempSync(join(tmpdir(), 'tolva-native-'))
const isOwn = (name: string) => ['package.json', 'android', 'ios', '.git'].includes(name)
try {
  for (const name of readdirSync('.')) if (!isOwn(name)) symlinkSync(resolve(name), join(folder, name))
  copyFileSync('package.json', join(folder, 'package.json')) // the generator writes to it
  execFileSync('expo', ['prebuild', '--no-install'], { cwd: folder, stdio: 'inherit' })
} finally {
  rmSync(folder, { recursive: true, force: true })
}
