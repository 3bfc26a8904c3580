import { recordError } from '../crash-reports'

type Stop = () => void

/** Follows one live document: calls back with its fields now and after every change. */
export function watchDocument(path: string, listener: (fields: Record<string, unknown> | undefined) => void): Stop {
  let isWanted = true
  let stop: Stop = () => {}
  void import('./documents-sdk')
    .then(({ watch }) => {
      if (isWanted) stop = watch(path, listener)
    })
    .catch(recordError)
  return () => {
    isWanted = false
    stop()
  }
}
