import { Api } from 'app/api/api'

/** What lives beside the stores for as long as they do. */
export class Environment {
  readonly api: Api

  constructor(api = new Api()) {
    this.api = api
  }
}
