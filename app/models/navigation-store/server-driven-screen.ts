import { isNotFound } from 'app/api/result'
import { recordError } from 'app/platform/telemetry/crash-reports'
import { cast, flow, type Instance, types } from 'mobx-state-tree'
import { callApi, type Flow } from '../helpers/call-api'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { readScreenDocument, TolvaNavigationBarModel } from '../server-driven-ui/screen-document'
import { TolvaComponentModel } from '../server-driven-ui/tolva-component'

/** What the components of one page share, such as the selected player. */
export const ServerDrivenScreenStateModel = types
  .model('ServerDrivenScreenState', { state: types.map(types.frozen<unknown>()) })
  .views((self) => ({
    valueForKey: (key?: string | null): unknown => (key ? self.state.get(key) : undefined),
  }))
  .actions((self) => ({
    setState(key: string | null | undefined, value: unknown) {
      if (key) self.state.set(key, value)
    },
    replaceState(values: Record<string, unknown>) {
      self.state.replace(values)
    },
  }))

/** A page that the server describes. */
export const ServerDrivenScreenModel = types
  .model('ServerDrivenScreenModel', {
    url: '',
    navigationBar: types.optional(TolvaNavigationBarModel, {}),
    state: types.optional(ServerDrivenScreenStateModel, {}),
    component: types.optional(TolvaComponentModel, {}),
  })
  .volatile(() => ({ loading: false, error: false, isGone: false }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    fetchData: flow(function* (): Flow {
      self.loading = true
      const result = yield* callApi(self, (api) => api.getServerDrivenUIScreen(self.url))
      if (result.kind === 'stale') return
      self.loading = false
      self.error = result.kind !== 'ok'
      self.isGone = result.kind !== 'ok' && isNotFound(result)
      if (result.kind !== 'ok') return
      try {
        const { state = {}, component, navigationBar = {} } = readScreenDocument(result.data)
        self.state.replaceState(state)
        self.component = cast(component)
        self.navigationBar = cast(navigationBar)
      } catch (error) {
        recordError(error)
        self.error = true
      }
    }),
  }))
  .actions((self) => ({
    afterAttach() {
      if (self.url) void self.fetchData()
    },
  }))

export interface ServerDrivenScreen extends Instance<typeof ServerDrivenScreenModel> {}
