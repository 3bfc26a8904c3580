import { Api } from 'app/api/api'
import { type RunningServer, startServer } from 'server/app'
import { Environment } from '../environment'
import { RootStoreModel } from '../root-store/root-store'

interface Request {
  method: string
  path: string
  user: string | null
  body: unknown
}

/** The stores of a fresh app with a local server of their own. Stop it after the test. */
export async function startStores() {
  const server: RunningServer = await startServer()
  const api = new Api({ url: `${server.url}/api`, timeout: 5000 })
  const rootStore = RootStoreModel.create({}, new Environment(api))
  const local = (path: string, body?: object) =>
    fetch(`${server.url}/__local/${path}`, body && { method: 'POST', body: JSON.stringify(body) })

  return {
    ...rootStore,
    rootStore,
    stop: server.stop,
    signIn: (username: string) => rootStore.userStore.login(username, '123456'),
    /** Has the server answer the next such request differently, or later. */
    fail: (failure: { method: string; path: string; status?: number; delayMs?: number; times?: number }) =>
      local('fail', failure),
    /** What the server was asked so far, as "GET /users/me". */
    asked: async (what: string) => {
      const requests: Request[] = await (await local('requests')).json()
      return requests.filter(({ method, path }) => `${method} ${path}`.startsWith(what))
    },
  }
}
