import { Overlay } from 'app/components/overlay'
import { Loader } from 'app/design-system/components/atoms/loader'
import { ProgressBar } from 'app/design-system/components/atoms/progress-bar'
import { Text } from 'app/design-system/components/atoms/text'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { styles } from './full-screen-loader-overlay.styles'

/** Covers the app while its code renews itself. */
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
