import { Loader } from 'app/design-system/components/atoms/loader'
import { IS_WEB } from 'app/platform/constants'
import { firstPage } from 'app/utils/first-page'
import { wait } from 'app/utils/wait'
import { type ComponentType, type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/** The bundler's promise also holds what it leads to if that is here already, as it always is on phones. */
const findNow = <File,>(loading: Promise<File> & { _result?: File | Promise<File> }) => {
  loading.catch(() => {}) // whoever needs the file asks again
  return loading._result instanceof Promise ? undefined : loading._result
}

async function fetchFile<File>(load: () => Promise<File>): Promise<File> {
  for (;;) {
    try {
      return await load()
    } catch {
      await wait(2000) // until the connection is back
    }
  }
}

const waiting: (() => Promise<unknown>)[] = []

/** One at a time, so that what somebody asks for in between comes soon. First what the first page itself may need. */
async function fetchAhead() {
  for (let load = waiting.pop(); load; load = waiting.pop()) await fetchFile(load)
}
if (IS_WEB) void firstPage.then(fetchAhead)

const styles = StyleSheet.create({ waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
const loader = (
  <View style={styles.waiting}>
    <Loader size={30} />
  </View>
)

/**
 * A component that browsers need not have before the first page: `lazy(()  => import('./login'), 'Login')`. Its code
 * runs when it is first drawn. A loader stands in for it unless told otherwise.
 */
export const lazy = <Name extends string, Props extends object>(
  importFile: () => Promise<{ [Key in Name]: ComponentType<Props> }>,
  name: Name,
  standIn: ReactNode = loader,
): ComponentType<Props> => {
  // Nobody misses what shows nothing meanwhile.
  const load = standIn === null ? () => firstPage.then(importFile) : importFile
  waiting.push(load)
  return function LazyPart(props) {
    const [Part, setPart] = useState<ComponentType<Props> | undefined>(() => findNow(load())?.[name])
    useEffect(() => {
      if (!Part) void fetchFile(load).then((file) => setPart(() => file[name]))
    }, [Part])
    return Part ? <Part {...props} /> : standIn
  }
}
