import { Reachable } from 'app/platform/accessibility/reachable'
import { palette } from 'app/theme/design-system'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { DiscoverScreenContext } from './discover-screen-context'
import { SearchHistory } from './search-history'
import { SearchResults } from './search-results'

/** Recent searches, covered by the results once there is a text. */
export function SearchPage() {
  const hasText = Boolean(use(DiscoverScreenContext).searchText.trim())
  return (
    <View style={styles.page}>
      <Reachable isReachable={!hasText} style={styles.layer}>
        <SearchHistory />
      </Reachable>
      {hasText ? (
        <View style={styles.layer}>
          <SearchResults />
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: palette.white },
})
