import { recordError } from 'app/platform/crash-reports'
import { Component, type ComponentType, type PropsWithChildren } from 'react'
import { Failure } from './failure'

interface FallbackProps {
  onRetry: () => void
}

type Props = PropsWithChildren<{
  /** Takes the place of what failed: the words of a failure, unless told otherwise. */
  fallback?: ComponentType<FallbackProps> | null
  /** What failed is drawn again when this changes. */
  resetKey?: unknown
  onError?: () => void
}>

/** Keeps an exception while drawing, or in an effect, from taking the whole app off the screen. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    recordError(error)
    this.props.onError?.()
  }

  componentDidUpdate({ resetKey }: Props) {
    if (this.state.hasFailed && resetKey !== this.props.resetKey) this.retry()
  }

  retry = () => this.setState({ hasFailed: false })

  render() {
    const { fallback: Fallback = Failure, children } = this.props
    if (!this.state.hasFailed) return children
    return Fallback && <Fallback onRetry={this.retry} />
  }
}
