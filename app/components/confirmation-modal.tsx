import { Announcement } from 'app/design-system/components/atoms/announcement'
import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import { Icon, type IconKey } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import type { TextOrTx } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useTimer } from 'app/utils/use-timer'
import { type ComponentType, createContext, type PropsWithChildren, use, useCallback, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'

/** Milliseconds until a confirmation hides. */
const STAYS = 3000

interface Confirmation extends Pick<TextOrTx, 'text' | 'tx'> {
  icon: IconKey
}

export interface WithConfirmationModal {
  /** Shows a short confirmation that doesn't block the page. */
  showConfirmationModal(confirmation: Confirmation): void
}

const ConfirmationContext = createContext<WithConfirmationModal['showConfirmationModal']>(() => {})

/** Shows a confirmation, for components and hooks. */
export const useConfirmationModal = () => use(ConfirmationContext)

/** Injects `showConfirmationModal`. */
export const withConfirmationModal =
  <Props extends object>(Component: ComponentType<Props & WithConfirmationModal>) =>
  (props: Props) => <Component {...props} showConfirmationModal={useConfirmationModal()} />

export const ConfirmationModalProvider = ({ children }: PropsWithChildren) => {
  const [shown, setShown] = useState<Confirmation>()
  const hiding = useTimer()
  const show = useCallback(
    (confirmation: Confirmation) => {
      setShown(confirmation)
      hiding.start(() => setShown(undefined), STAYS)
    },
    [hiding],
  )

  return (
    <ConfirmationContext value={show}>
      {children}
      <ErrorBoundary fallback={null} resetKey={shown}>
        {shown ? (
          <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.screen}>
            <Announcement style={styles.box}>
              <Icon icon={shown.icon} size={75} color="darkGrey" />
              <Text
                text={shown.text}
                tx={shown.tx}
                fontPreset="SUBBODY_MEDIUM"
                color="darkGrey"
                textAlign="center"
                style={styles.text}
              />
            </Announcement>
          </Animated.View>
        ) : null}
      </ErrorBoundary>
    </ConfirmationContext>
  )
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  box: {
    width: moderateScale(200),
    height: moderateScale(200),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: palette.lightGrey,
  },
  text: { marginTop: moderateScale(30), paddingHorizontal: moderateScale(20) },
})
