import { Icon } from 'app/components/legacy/icon'
import { Text } from 'app/components/legacy/text'
import { helpArticleUrls } from 'app/config/links'
import { openLink } from 'app/platform/links/open-link'
import { spacing, themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

export const NoInviteFoundSheet = ({ entryType }: { entryType: 'Email' | 'Twitch' }) => (
  <View style={styles.sheet}>
    <View style={styles.ring}>
      <Icon icon="x" color={themePalette.red} size={28} />
    </View>
    <Text preset="title" tx="usernameReserved.noInviteFound" align="center" accessibilityRole="header" />
    <Text
      preset="secondary"
      tx={entryType === 'Twitch' ? 'usernameReserved.subNoInviteFoundTwitch' : 'usernameReserved.subNoInviteFound'}
      align="center"
    />
    <Text
      preset="footer"
      tx="usernameReserved.havingTrouble"
      color={themePalette.labelGrey}
      align="center"
      style={styles.help}
    >
      <Text
        preset="footer"
        tx="usernameReserved.learnMore"
        color={themePalette.tolvaBlue}
        accessibilityRole="link"
        onPress={() => void openLink({ url: helpArticleUrls.gainEntryUrl })}
      />
    </Text>
  </View>
)

const styles = StyleSheet.create({
  sheet: { flex: 1, alignItems: 'center', gap: spacing[4], padding: spacing[5] },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(64),
    height: moderateScale(64),
    borderRadius: moderateScale(32),
    borderWidth: 3,
    borderColor: themePalette.red,
  },
  help: { marginTop: 'auto' },
})
