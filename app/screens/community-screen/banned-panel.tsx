import { helpArticleUrls } from 'app/config/links'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import { TextLink } from 'app/design-system/components/atoms/text-link'
import { spacing } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { StyleSheet, View } from 'react-native'

export const BannedPanel = () => (
  <View style={styles.row}>
    <Icon icon="lockCircle" size={20} color="lightGrey" />
    <View style={styles.texts}>
      <Text tx="community.bannedTitle" fontPreset="CALLOUT_BOOK" />
      <Text fontPreset="CALLOUT_BOOK" color="grey">
        <Text tx="community.bannedDescription" fontPreset="CALLOUT_BOOK" color="grey" />
        <TextLink tx="common.FAQ" fontPreset="BODY_MEDIUM" url={helpArticleUrls.communityBanned} />
      </Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spacing[3],
    padding: spacing[4],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: palette.lightGrey,
  },
  texts: { flexShrink: 1, gap: spacing[2] },
})
