import 'expo' // brings the loader
import type { CodeFiles } from './code-files.types'

type Load = (address: string) => Promise<void>

/** Written into the page by `scripts/split-code.ts`: the files that replace each of the bundler's files. */
const page = globalThis as unknown as { codeFiles?: Record<string, string[]>; __loadBundleAsync: Load }

const load = page.__loadBundleAsync
const fetchEarly = (href: string) =>
  document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }))

class LoadFailure extends Error {}

const loadAll: Load = async (address) => {
  const [own = address, ...shared] = (page.codeFiles?.[address] ?? []).toReversed()
  if (shared.length) fetchEarly(own)
  await Promise.all(shared.map(load))
  // Must run last: once it has, other imports of its code resolve without waiting for the shared files.
  await load(own)
}

page.__loadBundleAsync = (address) =>
  loadAll(address).catch((cause) => {
    throw new LoadFailure(`No code from ${address}`, { cause })
  })

export const { isLoadFailure, isOutdated }: CodeFiles = {
  // Many servers respond with a page instead of a missing file: that loads, but defines no module.
  isLoadFailure: (error) => error instanceof LoadFailure || /^Requiring unknown module/.test((error as Error)?.message),
  async isOutdated() {
    const answer = await fetch('/', { cache: 'no-store' }).catch(() => null)
    return Boolean(page.codeFiles && answer?.ok && !(await answer.text()).includes(JSON.stringify(page.codeFiles)))
  },
}
