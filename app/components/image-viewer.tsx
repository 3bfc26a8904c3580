import { IconButton, Image } from 'app/design-system'
import { useNextSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import { TopLayer } from 'app/platform/overlays/top-layer'
import { Pressable } from 'app/platform/touch/pressable'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface Props {
  uri: string
  onClose(): void
  onLongPress?(): void
}

/** A picture on the whole screen. */
export function ImageViewer({ uri, onClose, onLongPress }: Props) {
  const { top } = useSafeAreaInsets()
  useNextSheet(onClose)
  const select = () => {
    onClose()
    onLongPress?.()
  }
  return (
    <TopLayer isVisible onBack={onClose} label={translate('directMessageScreen.picture')}>
      <Pressable accessible={false} onPress={onClose} onLongPress={onLongPress && select} style={styles.screen}>
        <Image source={uri} optimizationParams={{}} resizeMode="contain" style={styles.picture} />
      </Pressable>
      <IconButton
        icon="x"
        color="white"
        size={20}
        hitSlop={15}
        accessibilityLabel={translate('common.close')}
        onPress={onClose}
        containerStyle={[styles.close, { top: top + moderateScale(16) }]}
      />
    </TopLayer>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black },
  picture: { flex: 1 },
  close: { position: 'absolute', right: moderateScale(16) },
})
