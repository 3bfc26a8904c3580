import { formatEngagementStats } from 'app/components/media/format-engagement-stats'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Text } from 'app/design-system/components/atoms/text'
import { translate } from 'app/i18n/translate'
import type { EngagementData } from 'app/models/records/engagement-data'
import { announce } from 'app/platform/accessibility/announce'
import { Box } from 'app/platform/views/box'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'

/** Applauds a comment, and shows how often the user did. */
export const ApplaudButton = observer(function ApplaudButton({ engagementData }: { engagementData: EngagementData }) {
  const { userApplauseCount: count } = engagementData
  return (
    <Box style={styles.column}>
      <IconButton
        icon={count ? 'applaudFill' : 'applaud'}
        size={20}
        color={count ? 'tolvaBlue' : 'black'}
        hitSlop={10}
        accessibilityLabel={translate('engagementStats.applaud')}
        onPress={() => {
          engagementData.addApplause(1)
          announce(translate('engagementStats.applauded', { count: engagementData.userApplauseCount }))
        }}
      />
      {count > 0 ? <Text text={formatEngagementStats(count)} fontPreset="SMALL_BOOK" color="darkGrey" /> : null}
    </Box>
  )
})

const styles = StyleSheet.create({
  column: { width: moderateScale(36), alignItems: 'center', marginLeft: moderateScale(8) },
})
