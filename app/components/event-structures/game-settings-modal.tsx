import { BlurModal } from 'app/components/blur-modal'
import { Line } from 'app/design-system/components/atoms/line'
import { Text } from 'app/design-system/components/atoms/text'
import type { EventHowToWin } from 'app/models/event-store/event-base'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'

interface GameSettingsModalProps {
  howToWin?: EventHowToWin
  isVisible: boolean
  onHide: () => void
}

/** The settings a game must have for its matches to count. */
export const GameSettingsModal = observer(({ howToWin, isVisible, onHide }: GameSettingsModalProps) => (
  <BlurModal isVisible={isVisible} onHide={onHide} containerStyle={styles.content}>
    <Text tx="gameSettingsModal.gameOverview" fontPreset="HEADING_BOLD" color="white" textAlign="center" />
    <Text text={howToWin?.title} fontPreset="BODY_MEDIUM" color="white" textAlign="center" style={styles.title} />
    <Line preset="horizontalSeperator" />
    <ScrollView style={styles.scroll} contentContainerStyle={styles.settings}>
      <Text tx="gameSettingsModal.requiredSettings" fontPreset="BODY_MEDIUM" color="white" />
      {[...(howToWin?.gameSettings.entries() ?? [])].map(([name, value]) => (
        <View key={name} style={styles.setting}>
          <Text text={name} fontPreset="SUBBODY_MEDIUM" color="white" />
          <Text text={value} fontPreset="SMALL_BOOK" color="white" style={styles.value} />
        </View>
      ))}
    </ScrollView>
  </BlurModal>
))

const styles = StyleSheet.create({
  content: { alignItems: 'stretch', paddingHorizontal: moderateScale(24) },
  title: { marginTop: moderateScale(8), marginBottom: moderateScale(20) },
  scroll: { flex: 1 },
  settings: { paddingVertical: moderateScale(20), gap: moderateScale(14) },
  setting: { paddingLeft: moderateScale(16), gap: moderateScale(2) },
  value: { fontStyle: 'italic' },
})
