import { firstPage } from 'app/late/first-page'
import { recordError } from '../crash-reports'
import { loadSdk } from './sign-in'

type Stop = () => void

/** Follows one live document: calls back with its fields now and after every change. */
export function watchDocument(path: string, listener: (fields: Record<string, unknown> | undefined) => void): Stop {
  let isWanted = true
  let stop: Stop = () => {}
  void firstPage
    .then(() => Promise.all([loadSdk(), import('./documents-sdk')]))
    .then(([sdk, { watch }]) => {
      if (isWanted) stop = watch(sdk, path, listener)
    })
    .catch(recordError)
  return () => {
    isWanted = false
    stop()
  }
}
