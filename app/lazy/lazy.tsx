import { Loader } from 'app/design-system/components/atoms/loader'
import { NAVIGATION_SHOULD_RESTORE_KEY } from 'app/models/auth-store/bundle-update'
import { IS_WEB } from 'app/platform/constants'
import { save } from 'app/platform/storage/storage'
import { isLoadFailure, isOutdated } from 'app/platform/updates/code-files'
import { firstPage } from 'app/utils/first-page'
import { retryWithBackoff } from 'app/utils/retry-with-backoff'
import { wait } from 'app/utils/wait'
import { type ComponentType, type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

type Load<File = unknown> = () => Promise<File>

/** The bundler's promise also holds what it leads to if that is here already, as it always is on phones. */
const findNow = <File,>(loading: Promise<File> & { _result?: File | Promise<File> }) => {
  loading.catch(() => {}) // the effect retries
  return loading._result instanceof Promise ? undefined : loading._result
}

const PAUSE = 2000
const TRIES = 3

/** Retries while the files can't be loaded. Exceptions in their code are thrown at once. */
async function fetchFile<File>(load: Load<File>, tries: number): Promise<File> {
  for (let failures = 1; ; failures++) {
    try {
      return await load()
    } catch (error) {
      if (!isLoadFailure(error) || failures === tries) throw error
      await wait(PAUSE)
    }
  }
}

/** After a deployment the old files are gone: reload. The app then restores the page. */
async function reloadIfOutdated() {
  if (!(await isOutdated())) return
  await save(NAVIGATION_SHOULD_RESTORE_KEY, 'true')
  location.reload()
}

const waiting: Load[] = []

/** Resolves when the browser has nothing else to do. */
const idle = () => new Promise<unknown>((resolve) => (globalThis.requestIdleCallback ?? setTimeout)(resolve))

/** One file at a time, so that a part opened meanwhile loads quickly. Returns whether all are there. */
async function fetchWaiting() {
  const failed: Load[] = []
  for (let load = waiting.pop(); load; load = waiting.pop()) {
    const tried = load
    await idle()
    await tried().catch((error) => isLoadFailure(error) && failed.unshift(tried))
  }
  waiting.push(...failed)
  return failed.length === 0
}

let isPrefetching = false

/** Fetches what waits, first what the first page may need. Loaded parts bring new ones. */
async function prefetch() {
  if (isPrefetching) return
  isPrefetching = true
  await firstPage
  if (!(await fetchWaiting())) await retryWithBackoff(fetchWaiting)
  isPrefetching = false
}

const styles = StyleSheet.create({ waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
export const loader = (
  <View style={styles.waiting}>
    <Loader size={30} />
  </View>
)

/**
 * A component that browsers load after the first page: `lazy(() => import('./login'), 'Login')`. Its code is evaluated
 * at its first render. Shows a loader meanwhile, or `standIn`. What is silent isn't urgent: the first page comes first.
 */
export const lazy = <Name extends string, Props extends object>(
  importFile: () => Promise<{ [Key in Name]: ComponentType<Props> }>,
  name: Name,
  standIn: ReactNode = loader,
  isSilent = standIn === null,
): ComponentType<Props> => {
  const load = isSilent ? () => firstPage.then(importFile) : importFile
  waiting.push(load)
  if (IS_WEB) void prefetch()
  return function LazyPart(props) {
    const [Part, setPart] = useState<ComponentType<Props> | undefined>(() => findNow(load())?.[name])
    useEffect(() => {
      if (Part) return
      let isWanted = true
      const fail = async (error: unknown) => {
        if (isWanted && isLoadFailure(error)) await reloadIfOutdated()
        setPart(() => {
          throw error // thrown while rendering, to reach the nearest error boundary
        })
      }
      fetchFile(load, isSilent ? Number.POSITIVE_INFINITY : TRIES).then((file) => setPart(() => file[name]), fail)
      return () => {
        isWanted = false
      }
    }, [Part])
    return Part ? <Part {...props} /> : standIn
  }
}
