import { Loader } from 'app/design-system/components/atoms/loader'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { makeAlpha, palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { fetching } from './fetching'

/** Covers the app until it has what was picked, so that nobody goes on without it. The gallery lies above. */
export const GalleryCover = observer(function GalleryCover() {
  const giveUp = fetching.get()
  if (!giveUp) return null
  return (
    <View accessibilityViewIsModal style={styles.cover}>
      <Loader size={40} color="white" />
      <TextButton tx="common.cancel" color="white" fontSize="body" hitSlop={16} onPress={giveUp} />
    </View>
  )
})

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    backgroundColor: makeAlpha(palette.black, 0.9),
  },
})
