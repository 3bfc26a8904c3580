import { Api } from 'app/api/api'
import { ForegroundService } from 'app/voice/foreground-service'

/** Services that stores use, alive as long as they are. */
export class Environment {
  readonly api: Api
  readonly foregroundService = new ForegroundService()

  constructor(api = new Api()) {
    this.api = api
  }
}
