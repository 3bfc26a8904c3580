import 'expo' // brings the loader

type Load = (address: string) => Promise<void>

/** Written into the page by `scripts/split-code.ts`: the files that make up what the bundler takes for one. */
const page = globalThis as unknown as { codeFiles?: Record<string, string[]>; __loadBundleAsync: Load }

const load = page.__loadBundleAsync
const fetchEarly = (href: string) =>
  document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }))

page.__loadBundleAsync = async (address) => {
  const [own = address, ...shared] = (page.codeFiles?.[address] ?? []).toReversed()
  if (shared.length) fetchEarly(own)
  await Promise.all(shared.map(load))
  // Not before the others: as soon as it has run, the next who asks for its code gets it without waiting.
  await load(own)
}
