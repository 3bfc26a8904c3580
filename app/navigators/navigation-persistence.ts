import type { InitialState, NavigationState } from '@react-navigation/native'
import { getScreenPath } from 'app/go-to/navigation-state'
import { NAVIGATION_SHOULD_RESTORE_KEY } from 'app/models/auth-store/bundle-update'
import type { load, save } from 'app/platform/storage/storage'
import { trackHeapEvent, trackScreenView } from 'app/platform/telemetry/analytics'
import { useCallback, useEffect, useRef, useState } from 'react'

interface Storage {
  load: typeof load
  save: typeof save
}

/** Params that are never saved, since they prove an identity. JSON drops functions anyway. */
const secrets = ['code', 'email']
const withoutSecrets = (state?: NavigationState) =>
  JSON.parse(JSON.stringify(state ?? null, (key, value) => (secrets.includes(key) ? undefined : value)))

/** Makes stacks restore their saved pages: otherwise they return to the page that they were opened with. */
const withSavedPages = (state: InitialState): InitialState => ({
  ...state,
  routes: state.routes.map((route) =>
    route.state
      ? { ...route, params: route.params && { ...route.params, initial: false }, state: withSavedPages(route.state) }
      : route,
  ),
})

/** The flag is reset before the state is rendered, so that a page that crashes the app is not restored again. */
const restore = async ({ load, save }: Storage, key: string, isAlwaysRestored: boolean) => {
  const shouldRestore = isAlwaysRestored || (await load(NAVIGATION_SHOULD_RESTORE_KEY)) === 'true'
  const state = shouldRestore ? ((await load(key)) as InitialState | null) : null
  if (!(await save(NAVIGATION_SHOULD_RESTORE_KEY, 'false'))) throw new Error('The flag still asks to restore')
  return state ? withSavedPages(state) : undefined
}

/** Saves the navigation state on every change, and restores it after an update restarted the app, or at every start. */
export const useNavigationPersistence = (storage: Storage, key: string, isAlwaysRestored = false) => {
  const [restored, setRestored] = useState<{ state?: InitialState }>()
  const lastPath = useRef('')

  useEffect(() => {
    restore(storage, key, isAlwaysRestored).then(
      (state) => setRestored({ state }),
      () => {
        trackHeapEvent('navigation-state-restore-error')
        setRestored({})
      },
    )
  }, [storage, key, isAlwaysRestored])

  const onNavigationStateChange = useCallback(
    (state?: NavigationState) => {
      const path = getScreenPath(state)
      if (path !== lastPath.current) trackScreenView(path)
      lastPath.current = path
      void storage.save(key, withoutSecrets(state))
    },
    [storage, key],
  )

  return {
    initialNavigationState: restored?.state,
    hasCheckedNavigationRestore: Boolean(restored),
    onNavigationStateChange,
  }
}
