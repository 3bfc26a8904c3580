import { Loader } from 'app/design-system/components/atoms/loader'
import { wait } from 'app/utils/wait'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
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

const styles = StyleSheet.create({ waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
const loader = (
  <View style={styles.waiting}>
    <Loader size={30} />
  </View>
)

export const { late, fetchLateParts }: Late = {
  late: (find, standIn = loader) =>
    function LatePart(props) {
      const [Part, setPart] = useState(() => parts && find(parts))
      useEffect(() => {
        if (!Part) void fetchParts().then((fetched) => setPart(() => find(fetched)))
      }, [Part])
      return Part ? <Part {...props} /> : standIn
    },
  fetchLateParts: () => void fetchParts(),
}
