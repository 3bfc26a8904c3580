import 'expo' // brings the loader

type Load = (address: string) => Promise<void>

/** Written into the page by `scripts/split-code.ts`: the files that make up what the bundler takes for one. */
const page = globalThis as unknown as { codeFiles?: Record<string, string[]>; __loadBundleAsync: Load }

const load = page.__loadBundleAsync
page.__loadBundleAsync = async (address) => {
  await Promise.all((page.codeFiles?.[address] ?? [address]).map(load))
}
