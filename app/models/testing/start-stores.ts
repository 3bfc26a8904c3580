import { Api } from 'app/api/api'
import { startServer } from 'server/app'
import { localServer } from 'server/local/client'
import { CODE } from 'server/world/people'
import type { WorldKind } from 'server/world/world'
import { Environment } from '../environment'
import { type RootStore, RootStoreModel } from '../root-store/root-store'

interface RootModel<Root> {
  create(snapshot: object, environment: Environment): Root
}

/**
 * All stores with a local server of their own; stop it after the test. A custom root model may add models that the app
 * keeps elsewhere.
 */
export async function startStores<Root extends RootStore = RootStore>(model?: RootModel<Root>) {
  const server = await startServer()
  const rootModel = model ?? (RootStoreModel as unknown as RootModel<Root>)
  const apps: Root[] = []
  const newApp = () => {
    const app = rootModel.create({}, new Environment(new Api({ url: `${server.url}/api`, timeout: 5000 })))
    apps.push(app)
    return app
  }
  const stores = newApp()
  const local = localServer(server.url)

  return {
    stores,
    local,
    url: server.url,
    async stop() {
      await Promise.all(apps.map(({ userStore }) => userStore.logout())) // ends what runs in the background
      await server.stop()
    },
    signIn: (username: string) => stores.userStore.login(username, CODE),
    /** Another user's stores on the same server. */
    async signInElsewhere(username: string) {
      const others = newApp()
      await others.userStore.login(username, CODE)
      return others
    },
    /** The users who sent such requests so far: `askedBy('GET', '/users/me')`. */
    askedBy: async (method: string, path: string) => {
      const requests = await local.requests()
      return requests.filter((one) => one.method === method && one.path.startsWith(path)).map(({ user }) => user)
    },
  }
}

/** Creates new stores for each test of a file. */
export function storesForEachTest(user?: string, world?: WorldKind) {
  const app = {} as Awaited<ReturnType<typeof startStores>>
  beforeEach(async () => {
    Object.assign(app, await startStores())
    if (world) await app.local.reset(world)
    if (user) await app.signIn(user)
  })
  afterEach(() => app.stop())
  return app
}
