import { Overlay } from 'app/components/overlay'
import { Loader } from 'app/design-system/components/atoms/loader'
import { ProgressBar } from 'app/design-system/components/atoms/progress-bar'
import { Text } from 'app/design-system/components/atoms/text'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** Covers the app while an update is installed, and at start-up also while it is downloaded. */
export const FullScreenLoaderOverlay = observer(() => {
  const { authStore } = useStores()
  const progress = authStore.codePushDownloadProgress
  const isInstalling = authStore.codePushStatus === 'INSTALLING_UPDATE'
  return (
    <Overlay isVisible={authStore.isDownloadingPackage} style={styles.screen}>
      <Loader color={palette.white} size={30} />
      <Text
        tx={isInstalling ? 'fullScreenLoaderOverlay.installingUpdate' : 'fullScreenLoaderOverlay.downloadingUpdate'}
        color="white"
      />
      <View role="progressbar" aria-valuenow={Math.round(progress)} style={styles.progress}>
        <ProgressBar sections={[{ value: progress, gradient: palette.primaryGradient }]} containerStyle={styles.bar} />
      </View>
    </Overlay>
  )
})

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', gap: moderateScale(10) },
  progress: { width: '75%' },
  bar: { borderRadius: 5 },
})
