import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { Slider } from 'app/platform/inputs/slider'
import { themePalette } from 'app/theme'
import { useState } from 'react'
import { StyleSheet } from 'react-native'

/** Playback volume of a member, on this device only. */
export const VolumeSlider = ({ userId }: { userId: string }) => {
  const { voiceStore } = useStores()
  const [volume] = useState(() => voiceStore.volumeForUser(userId) / 100)
  return (
    <Slider
      accessibilityLabel={translate('lobbyDetails.volume')}
      value={volume}
      onValueChange={(value) => voiceStore.changeUserVolume(userId, value * 100)}
      minimumTrackTintColor={themePalette.tolvaBlue}
      thumbTintColor={themePalette.tolvaBlue}
      style={styles.slider}
    />
  )
}

const styles = StyleSheet.create({ slider: { width: '90%', height: 40, alignSelf: 'center' } })
