import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { translate } from 'app/i18n/translate'
import { spacing, themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Icon } from './legacy/icon'
import { Overlay } from './overlay'

export interface BlurModalProps {
  isVisible: boolean
  onHide: () => void
  /** Style of the darkened screen. */
  style?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A full-screen modal with a back button. The design system's `BlurModal` has none: only its content can close it. */
export function BlurModal({ isVisible, onHide, style, containerStyle, children }: BlurModalProps) {
  const { top } = useSafeAreaInsets()
  return (
    <Overlay
      isVisible={isVisible}
      onBack={onHide}
      style={[styles.page, { paddingTop: Math.max(top, moderateScale(20)) }, style]}
    >
      <PressableOpacity hitSlop={20} onPress={onHide} accessibilityLabel={translate('common.back')} style={styles.back}>
        <Icon icon="back" size={27} color={themePalette.white} />
      </PressableOpacity>
      <View style={[styles.content, containerStyle]}>{children}</View>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'rgba(0, 0, 0, 0.9)' }, // else the page's text shines through the modal's
  back: { alignSelf: 'flex-start', marginLeft: spacing[4], marginTop: spacing[2] },
  content: { flex: 1, alignItems: 'center' },
})
