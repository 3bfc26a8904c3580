import { Loader } from 'app/design-system/components/atoms/loader'
import { wait } from 'app/utils/wait'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { firstPage } from './first-page'
import type { Late } from './late.types'

type Parts = typeof import('./late-parts').lateParts

let parts: Parts | undefined

/** All in one file: what several files share would have to come before the first page. */
async function fetchParts() {
  while (!parts) {
    try {
      parts = (await import('./late-parts')).lateParts
    } catch {
      await wait(2000) // until the connection is back
    }
  }
  return parts
}
void firstPage.then(fetchParts)

const styles = StyleSheet.create({ waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
const loader = (
  <View style={styles.waiting}>
    <Loader size={30} />
  </View>
)

export const late: Late = (find, standIn = loader) =>
  function LatePart(props) {
    const [Part, setPart] = useState(() => parts && find(parts))
    useEffect(() => {
      if (Part) return
      const needed = standIn === null ? firstPage : undefined // nobody misses what shows nothing meanwhile
      void Promise.resolve(needed)
        .then(fetchParts)
        .then((fetched) => setPart(() => find(fetched)))
    }, [Part])
    return Part ? <Part {...props} /> : standIn
  }
