import { TopLayer } from 'app/platform/overlays/top-layer'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

export interface PopupProps {
  /** Keeps a closed popup mounted while it fades out. */
  isVisible?: boolean
  /** Removes this popup from the queue, even if another one is shown by now. */
  close(): void
}

type Props = Pick<PopupProps, 'isVisible'> & {
  /** Padding below the content. */
  bottom?: number
  onBack?: () => void
  children: ReactNode
}

/** The white background of a popup. Only the popup itself can close it. */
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
