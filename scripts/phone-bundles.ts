import { execSync } from 'node:child_process'
import { existsSync, readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'

const galleryOf = (platform: string) => `dist-phone/gallery/${platform}.js`

/** Plain JavaScript bundles for the simulated phones: the app and the gallery, from the same transform cache. */
export const exportFor = (platform: string) =>
  [
    `expo export --platform ${platform} --no-bytecode --no-minify --output-dir dist-phone/${platform}`,
    `expo export:embed --platform ${platform} --dev false --minify false --unstable-transform-profile hermes-stable` +
      ` --entry-file phone/gallery.tsx --bundle-output ${galleryOf(platform)}`,
  ].join(' && ')

/** What the bundles are made of. */
const sources = [
  'app',
  'assets',
  'gallery',
  'patches',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'index.ts',
]

const changedAt = (path: string): number =>
  statSync(path).isDirectory()
    ? Math.max(...readdirSync(path).map((name) => changedAt(join(path, name))))
    : statSync(path).mtimeMs

/** Builds them unless they are newer than all code. */
export function refreshBundles(platform: string) {
  const last = galleryOf(platform)
  if (existsSync(last) && changedAt(last) > Math.max(...sources.map(changedAt))) return
  console.log('Building the newest code for the phone, which takes a moment …')
  execSync(exportFor(platform), { stdio: 'pipe' })
}
