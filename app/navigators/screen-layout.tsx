import { useNavigation } from '@react-navigation/native'
import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import { Failure } from 'app/design-system/components/atoms/failure'
import { freezeCovered } from 'app/platform/covered-screens'
import type { ReactElement } from 'react'

const PageFailure = ({ onRetry }: { onRetry: () => void }) => {
  const navigation = useNavigation()
  return <Failure onRetry={onRetry} onBack={navigation.canGoBack() ? navigation.goBack : undefined} />
}

export const withBoundary = (page: ReactElement) => <ErrorBoundary fallback={PageFailure}>{page}</ErrorBoundary>

/** The `screenLayout` of all navigators: freezes covered pages, and catches exceptions page by page. */
export const screenLayout = ({ children }: { children: ReactElement }) =>
  freezeCovered({ children: withBoundary(children) })
