import { useNavigation } from '@react-navigation/native'
import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import { Failure } from 'app/design-system/components/atoms/failure'
import { freezeCovered } from 'app/platform/navigation/covered-screens'
import { palette } from 'app/theme/design-system'
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'

const PageFailure = ({ onRetry }: { onRetry: () => void }) => {
  const navigation = useNavigation()
  return (
    <View style={styles.page}>
      <Failure onRetry={onRetry} onBack={navigation.canGoBack() ? navigation.goBack : undefined} />
    </View>
  )
}

export const withBoundary = (page: ReactElement) => <ErrorBoundary fallback={PageFailure}>{page}</ErrorBoundary>

/** The `screenLayout` of all navigators: freezes covered pages, and catches exceptions page by page. */
export const screenLayout = ({ children }: { children: ReactElement }) =>
  freezeCovered({ children: withBoundary(children) })

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: palette.white } })
