import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import {
  type ComponentType,
  createContext,
  type PropsWithChildren,
  use,
  useCallback,
  useEffect,
  useRef,
  useState,
} from 'react'
import { InAppNotification, type InAppNotificationOptions } from './in-app-notification'

type Show = (options: InAppNotificationOptions) => void

export interface WithInAppNotification {
  /** Confirms an action, shows how far it is, or offers to undo it, above whatever is open. */
  showInAppNotification: Show
}

const InAppNotificationContext = createContext<Show>(() => {})

/** Hands the component `showInAppNotification`. */
export const withInAppNotification =
  <Props extends object>(Component: ComponentType<Props & WithInAppNotification>) =>
  (props: Props) => <Component {...props} showInAppNotification={use(InAppNotificationContext)} />

export const InAppNotificationProvider = ({ children }: PropsWithChildren) => {
  const [shown, setShown] = useState<InAppNotificationOptions>({})
  const [isVisible, setIsVisible] = useState(false)
  /** What is to happen when the notice goes by itself. */
  const waiting = useRef<{ timer: ReturnType<typeof setTimeout>; finish: () => void }>(undefined)

  const stopWaiting = useCallback(() => {
    const { current } = waiting
    clearTimeout(current?.timer)
    waiting.current = undefined
    return current?.finish
  }, [])

  const show: Show = useCallback(
    (options) => {
      stopWaiting()?.() // it can't be undone any more
      setShown(options)
      setIsVisible(true)
      const { autoHide, onNotificationHide } = options
      if (!autoHide) return
      const timer = setTimeout(() => {
        setIsVisible(false)
        stopWaiting()?.()
      }, autoHide * 1000)
      waiting.current = { timer, finish: () => onNotificationHide?.() }
    },
    [stopWaiting],
  )
  useEffect(() => () => void stopWaiting(), [stopWaiting])

  return (
    <InAppNotificationContext value={show}>
      {children}
      <ErrorBoundary fallback={null} resetKey={shown}>
        <InAppNotification
          {...shown}
          isVisible={isVisible}
          onButtonPress={() => {
            stopWaiting()
            setIsVisible(false)
            shown.onButtonPress?.()
          }}
        />
      </ErrorBoundary>
    </InAppNotificationContext>
  )
}
