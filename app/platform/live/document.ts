import { firstPage } from 'app/utils/first-page'
import { listen, type Stop } from './listen'
import { loadSdk } from './load-sdk'

const load = () => firstPage.then(() => Promise.all([loadSdk(), import('./documents-sdk')]))

/** Subscribes to a live document: calls back with its fields now and after every change. */
export const watchDocument = (path: string, listener: (fields: Record<string, unknown> | undefined) => void): Stop =>
  listen(load(), ([sdk, { watch }]) => watch(sdk, path, listener))
