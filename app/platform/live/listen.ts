import { recordError } from '../telemetry/crash-reports'

export type Stop = () => void

/** Subscribes once the service has loaded, unless it was unsubscribed before. */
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
