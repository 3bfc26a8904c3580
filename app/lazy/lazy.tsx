import { Loader } from 'app/design-system/components/atoms/loader'
import { NAVIGATION_SHOULD_RESTORE_KEY } from 'app/models/auth-store/bundle-update'
import { IS_WEB } from 'app/platform/constants'
import { retryWithBackoff } from 'app/platform/lifecycle/retry-with-backoff'
import { save } from 'app/platform/storage/storage'
import { isLoadFailure, isOutdated } from 'app/platform/updates/code-files'
import { firstPage } from 'app/utils/first-page'
import { wait } from 'app/utils/wait'
import { type ComponentType, type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

type Load<File = unknown> = () => Promise<File>

/** Returns a file that is already loaded, as always on phones: the bundler's promise then holds it as `_result`. */
const findNow = <File,>(loading: Promise<File> & { _result?: File | Promise<File> }) => {
  loading.catch(() => {}) // the effect retries
  return loading._result instanceof Promise ? undefined : loading._result
}

const PAUSE = 2000
const TRIES = 3

/** Retries failed downloads. Exceptions in the files' own code are thrown at once. */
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

/** After a deployment the old files are gone: reloads the page, after which the app restores its navigation state. */
async function reloadIfOutdated() {
  if (!(await isOutdated())) return
  await save(NAVIGATION_SHOULD_RESTORE_KEY, 'true')
  location.reload()
}

const waiting: Load[] = []

/** Resolves when the browser has nothing else to do. */
const idle = () => new Promise<unknown>((resolve) => (globalThis.requestIdleCallback ?? setTimeout)(resolve))

/** Loads one file at a time, so that a component needed meanwhile loads quickly. Returns whether all succeeded. */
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

/** Loads waiting files, last added first: the first page may need those. Loaded files can add more. */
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
 * A component whose code is loaded when needed: `lazy(() => import('./login'), 'Login')`. Browsers also prefetch it
 * after the first page. Until it has loaded, `standIn` shows. With `isSilent`, the default if `standIn` is null,
 * loading waits for the first page, and is retried without end.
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
