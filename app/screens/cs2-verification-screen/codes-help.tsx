import { STEAM_CS2_MATCH_HISTORY_URL } from 'app/config/links'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import { openOutside } from 'app/platform/links/links'
import { moderateScale } from 'app/theme/scale'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CodesPicture } from './codes-picture'

const openHistory = () => void openOutside(STEAM_CS2_MATCH_HISTORY_URL).catch(() => {})

/** Where players find their codes. */
export const CodesHelp = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <View style={[styles.help, style]}>
    <Text tx="cs2VerificationScreen.howToAccess" fontPreset="SMALL_MEDIUM" color="darkGrey" />
    <View style={styles.step}>
      <Text text="1." fontPreset="SMALL_BOOK" />
      <View style={styles.link}>
        <Text tx="cs2VerificationScreen.use" fontPreset="SMALL_BOOK" />
        <Text
          tx="cs2VerificationScreen.thisLink"
          fontPreset="SMALL_BOLD"
          color="tolvaBlue"
          accessibilityRole="link"
          onPress={openHistory}
        />
        <Icon icon="redirect" size={16} color="tolvaBlue" />
        <Text tx="cs2VerificationScreen.toViewWebpage" fontPreset="SMALL_BOOK" />
      </View>
    </View>
    <View style={styles.step}>
      <Text text="2." fontPreset="SMALL_BOOK" />
      <Text tx="cs2VerificationScreen.accessCodesStep2" fontPreset="SMALL_BOOK" style={styles.text} />
    </View>
    <CodesPicture />
    <Text tx="cs2VerificationScreen.screenshotFromValve" fontPreset="TINY_BOOK" color="grey" />
  </View>
)

const styles = StyleSheet.create({
  help: { gap: moderateScale(10) },
  step: { flexDirection: 'row', gap: 6 },
  link: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  text: { flex: 1 },
})
