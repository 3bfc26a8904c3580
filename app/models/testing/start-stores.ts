import { Api } from 'app/api/api'
import { startServer } from 'server/app'
import { localServer } from 'server/local/client'
import { CODE } from 'server/world/people'
import { Environment } from '../environment'
import { type RootStore, RootStoreModel } from '../root-store/root-store'

/** The stores of a fresh app, with a local server of their own. Stop it after the test. */
export async function startStores() {
  const server = await startServer()
  const newApp = (): RootStore =>
    RootStoreModel.create({}, new Environment(new Api({ url: `${server.url}/api`, timeout: 5000 })))
  const stores = newApp()
  const local = localServer(server.url)

  return {
    stores,
    local,
    stop: server.stop,
    signIn: (username: string) => stores.userStore.login(username, CODE),
    /** Somebody else's app at the same server. */
    async signInElsewhere(username: string) {
      const others = newApp()
      await others.userStore.login(username, CODE)
      return others
    },
    /** Who made the requests of this kind so far: `askedBy('GET', '/users/me')`. */
    askedBy: async (method: string, path: string) => {
      const requests = await local.requests()
      return requests.filter((one) => one.method === method && one.path.startsWith(path)).map(({ user }) => user)
    },
  }
}
