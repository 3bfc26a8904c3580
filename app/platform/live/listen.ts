import { recordError } from '../crash-reports'

export type Stop = () => void

/** Starts as soon as the service is there, unless it was stopped before. */
export function listen<Service>(service: Promise<Service>, start: (service: Service) => Stop): Stop {
  let isWanted = true
  let stop: Stop = () => {}
  service
    .then((ready) => {
      if (isWanted) stop = start(ready)
    })
    .catch(recordError)
  return () => {
    isWanted = false
    stop()
  }
}
