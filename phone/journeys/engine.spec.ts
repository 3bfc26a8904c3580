import { execFile } from 'node:child_process'
import { promisify } from 'node:util'
import { test } from './fixtures'

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
}

test('Hermes compiles the whole bundle', async ({ bundle }, testInfo) => {
  const compiler = `node_modules/hermes-compiler/hermesc/${compilers[process.platform]}`
  // The compiler replaces its output file: run as root, it would replace /dev/null.
  const output = testInfo.outputPath('code.hbc')
  await promisify(execFile)(compiler, ['-emit-binary', '-O0', '-w', '-out', output, bundle])
})
