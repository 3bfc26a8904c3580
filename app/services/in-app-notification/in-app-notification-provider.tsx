import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import { onBackground } from 'app/platform/lifecycle/app-state'
import { beforeSignOut } from 'app/utils/before-sign-out'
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
  /** Shows a banner for a confirmation, progress or undo, above pages and sheets. */
  showInAppNotification: Show
}

const InAppNotificationContext = createContext<Show>(() => {})

/** Injects `showInAppNotification`. */
export const withInAppNotification =
  <Props extends object>(Component: ComponentType<Props & WithInAppNotification>) =>
  (props: Props) => <Component {...props} showInAppNotification={use(InAppNotificationContext)} />

/** The banner slides over other buttons, and a press meant for those must not undo anything. */
const UNTOUCHABLE_MILLIS = 1000

export const InAppNotificationProvider = ({ children }: PropsWithChildren) => {
  const [shown, setShown] = useState<InAppNotificationOptions>({})
  const [isVisible, setIsVisible] = useState(false)
  const shownAt = useRef(0)
  /** The pending `onNotificationHide`: optimistic actions are committed by it. */
  const waiting = useRef<{ timer: ReturnType<typeof setTimeout>; finish: () => Promise<unknown> | undefined }>(
    undefined,
  )

  const stopWaiting = useCallback(() => {
    const { current } = waiting
    clearTimeout(current?.timer)
    waiting.current = undefined
    return current?.finish
  }, [])

  const show: Show = useCallback(
    (options) => {
      void stopWaiting()?.() // commits the previous one: it can't be undone any more
      shownAt.current = Date.now()
      setShown(options)
      setIsVisible(true)
      const { autoHide, onNotificationHide } = options
      if (!autoHide) return
      const timer = setTimeout(() => {
        setIsVisible(false)
        void stopWaiting()?.()
      }, autoHide * 1000)
      waiting.current = { timer, finish: () => onNotificationHide?.() }
    },
    [stopWaiting],
  )
  useEffect(() => {
    const finishNow = () => {
      const finish = stopWaiting()
      if (finish) setIsVisible(false)
      return finish?.()
    }
    // Commits at once, since the user may not return.
    const stops = [onBackground(() => void finishNow()), beforeSignOut(finishNow)]
    return () => {
      for (const stop of stops) stop()
      stopWaiting()
    }
  }, [stopWaiting])

  return (
    <InAppNotificationContext value={show}>
      {children}
      <ErrorBoundary fallback={null} resetKey={shown}>
        <InAppNotification
          {...shown}
          isVisible={isVisible}
          onButtonPress={() => {
            if (shown.onNotificationHide && Date.now() - shownAt.current < UNTOUCHABLE_MILLIS) return
            stopWaiting()
            setIsVisible(false)
            shown.onButtonPress?.()
          }}
        />
      </ErrorBoundary>
    </InAppNotificationContext>
  )
}
