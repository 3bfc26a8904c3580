import { Loader } from 'app/design-system/components/atoms/loader'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { useStores } from 'app/models/root-store/root-store-context'
import { makeAlpha, palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { fetching, setCover } from './fetching'

/** Covers the app until the picked file is available, so that nobody continues without it. The gallery is above it. */
export const GalleryCover = observer(function GalleryCover() {
  const { isGroupFound } = useStores().lfgStore
  const giveUp = fetching.get()
  useEffect(() => {
    if (isGroupFound && giveUp) setCover() // there are only seconds to accept, and then the lobby opens
  }, [isGroupFound, giveUp])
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
