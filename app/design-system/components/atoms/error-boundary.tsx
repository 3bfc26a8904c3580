import { onReturn } from 'app/platform/lifecycle/app-return'
import { recordError } from 'app/platform/telemetry/crash-reports'
import { isLoadFailure } from 'app/platform/updates/code-files'
import { Component, type ComponentType, type PropsWithChildren } from 'react'
import { View } from 'react-native'
import { Failure } from './failure'
import { useContentUnderTabs } from './sticky-tab-view-screen/sticky-tab-view-screen-context'

interface FallbackProps {
  onRetry: () => void
}

type Props = PropsWithChildren<{
  /** Replaces the failed children; by default the general failure page. */
  fallback?: ComponentType<FallbackProps> | null
  /** After a failure, a new value renders the children again. */
  resetKey?: unknown
  onError?: () => void
}>

/** Catches exceptions thrown while rendering or in effects, so that they don't blank the whole app. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }
  private stopWaiting = () => {}

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    recordError(error)
    this.props.onError?.()
    if (isLoadFailure(error)) this.stopWaiting = onReturn(this.retry) // the code may load once the network is back
  }

  componentWillUnmount() {
    this.stopWaiting()
  }

  componentDidUpdate({ resetKey }: Props) {
    if (this.state.hasFailed && resetKey !== this.props.resetKey) this.retry()
  }

  retry = () => {
    this.stopWaiting()
    this.setState({ hasFailed: false })
  }

  render() {
    const { fallback: Fallback = PageFailure, children } = this.props
    if (!this.state.hasFailed) return children
    return Fallback && <Fallback onRetry={this.retry} />
  }
}

/** In a sticky tab, it starts below the header. */
const PageFailure = (props: FallbackProps) => (
  <View style={[{ flex: 1 }, useContentUnderTabs()]}>
    <Failure {...props} />
  </View>
)
