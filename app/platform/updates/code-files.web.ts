import 'expo' // brings the loader
import type { CodeFiles } from './code-files.types'

type Load = (address: string) => Promise<void>

/** Written into the page by `scripts/split-code.ts`: the files that make up what the bundler takes for one. */
const page = globalThis as unknown as { codeFiles?: Record<string, string[]>; __loadBundleAsync: Load }

const load = page.__loadBundleAsync
const fetchEarly = (href: string) =>
  document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }))

class LoadFailure extends Error {}

const loadAll: Load = async (address) => {
  const [own = address, ...shared] = (page.codeFiles?.[address] ?? []).toReversed()
  if (shared.length) fetchEarly(own)
  await Promise.all(shared.map(load))
  // Not before the others: as soon as it has run, the next who asks for its code gets it without waiting.
  await load(own)
}

page.__loadBundleAsync = (address) =>
  loadAll(address).catch((cause) => {
    throw new LoadFailure(`No code from ${address}`, { cause })
  })

export const { isLoadFailure, isOutdated }: CodeFiles = {
  // Many servers answer with a page in place of a missing file: that runs, but brings no module.
  isLoadFailure: (error) => error instanceof LoadFailure || /^Requiring unknown module/.test((error as Error)?.message),
  async isOutdated() {
    const answer = await fetch('/', { cache: 'no-store' }).catch(() => null)
    return Boolean(page.codeFiles && answer?.ok && !(await answer.text()).includes(JSON.stringify(page.codeFiles)))
  },
}
