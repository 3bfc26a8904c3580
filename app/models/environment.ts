import { Api } from 'app/api/api'
import { ForegroundService } from 'app/voice/foreground-service'

/** What lives beside the stores for as long as they do. */
export class Environment {
  readonly api: Api
  readonly foregroundService = new ForegroundService()

  constructor(api = new Api()) {
    this.api = api
  }
}
