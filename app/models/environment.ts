import { Api } from 'app/api/api'
import { ForegroundService } from './voice-store/foreground-service'

/** Services that all stores share. */
export class Environment {
  readonly api: Api
  readonly foregroundService = new ForegroundService()

  constructor(api = new Api()) {
    this.api = api
  }
}
