import { TopLayer } from 'app/platform/top-layer'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

export interface PopupProps {
  /** A popup that is being closed stays drawn while it fades. */
  isVisible?: boolean
  /** Takes this popup away, also when another one has come before it meanwhile. */
  close(): void
}

type Props = Pick<PopupProps, 'isVisible'> & {
  /** Kept free below the content. */
  bottom?: number
  onBack?: () => void
  children: ReactNode
}

/** The white ground of a popup, over everything else. Only the popup itself can close it. */
export const PopupWindow = ({ isVisible = false, bottom = 20, onBack, children }: Props) => {
  const insets = useSafeAreaInsets()
  const padding = { paddingTop: insets.top, paddingBottom: insets.bottom + moderateScale(bottom) }
  return (
    <TopLayer isVisible={isVisible} onBack={onBack}>
      <View style={[styles.window, padding]}>{children}</View>
    </TopLayer>
  )
}

const styles = StyleSheet.create({ window: { flex: 1, alignItems: 'center', backgroundColor: palette.white } })
