import { Announcement } from 'app/design-system/components/atoms/announcement'
import type { TxKey } from 'app/i18n/translate'
import { spacing, themePalette } from 'app/theme'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { Icon, type IconName } from './legacy/icon'
import { Text } from './legacy/text'
import { Overlay } from './overlay'

interface ConfirmationOverlayProps {
  /** Seconds until `onHide`. */
  interval: number
  /** The parent must hide the overlay. */
  onHide: () => void
  isVisible?: boolean
  icon?: IconName
  text?: string
  tx?: TxKey
}

/** A short-lived confirmation over the screen. */
export function ConfirmationOverlay({ interval, onHide, isVisible = true, icon, text, tx }: ConfirmationOverlayProps) {
  const hide = useStableCallback(onHide)
  useEffect(() => {
    if (!isVisible) return
    const timer = setTimeout(() => hide(), interval * 1000)
    return () => clearTimeout(timer)
  }, [isVisible, interval])

  return (
    <Overlay isVisible={isVisible} style={styles.overlay}>
      <Announcement role="alert" style={styles.box}>
        {icon ? <Icon icon={icon} size={75} color={themePalette.white} /> : null}
        {text ? <Text text={text} align="center" /> : null}
        {tx ? <Text tx={tx} align="center" /> : null}
      </Announcement>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  overlay: { alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 200,
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[3],
    padding: spacing[4],
    borderRadius: 8,
    backgroundColor: '#00000033',
  },
})
