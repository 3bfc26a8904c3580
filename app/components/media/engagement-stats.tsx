import { NavigationContext } from '@react-navigation/native'
import type { ObjectType } from 'app/api/records/object-types'
import { Icon } from 'app/design-system/components/atoms/icon'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { Glyph } from 'app/design-system/components/molecules/glyph'
import { goToApplauseScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { EngagementData } from 'app/models/records/engagement-data'
import { IS_WEB } from 'app/platform/constants'
import { Box } from 'app/platform/views/box'
import type { ColorKey } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { StyleSheet } from 'react-native'
import { formatEngagementStats } from './format-engagement-stats'
import { useApplause } from './use-applause'
import { useFreshEngagement } from './use-fresh-engagement'
import { useOpenComments } from './use-open-comments'

export interface EngagementStatsProps {
  engagementData: EngagementData
  showApplause?: boolean
  disableApplause?: boolean
  showComments?: boolean
  disableComments?: boolean
  /** Shows how often the user has applauded, above the icon. */
  showGlyphOnApplaud?: boolean
  applauseOutlineColor?: ColorKey
  applauseFillColor?: ColorKey
  commentOutlineColor?: ColorKey
  commentFillColor?: ColorKey
  /** Only changes the icon: with commenting off the comments can still be read. */
  canUserComment?: boolean
}

/** Applause and comments of one object: the counts, and the buttons to take part. */
export const EngagementStats = observer(function EngagementStats({
  engagementData,
  showApplause = true,
  disableApplause = false,
  showComments = true,
  disableComments = false,
  showGlyphOnApplaud = !IS_WEB,
  applauseOutlineColor = 'black',
  applauseFillColor = 'tolvaBlue',
  commentOutlineColor = 'black',
  commentFillColor = 'tolvaBlue',
  canUserComment = true,
}: EngagementStatsProps) {
  const navigation = use(NavigationContext)
  const openComments = useOpenComments()
  const { applaud, glyph } = useApplause(engagementData)
  useFreshEngagement(engagementData)

  const { userApplauseCount, totalApplauseCount, commentCount, userCommentCount } = engagementData
  const objectId = engagementData.object_id ?? ''
  const objectType = engagementData.object_type as ObjectType
  const hasCommented = Boolean(userCommentCount)
  const count = <Text text={formatEngagementStats(totalApplauseCount)} fontPreset="SMALL_BOOK" color="black" />
  const commentIcon = commentIcons[canUserComment ? 'open' : 'closed'][hasCommented ? 'own' : 'none']

  return (
    <Box style={styles.row}>
      {showApplause ? (
        <Box style={styles.applause}>
          <IconButton
            icon={userApplauseCount ? 'applaudFill' : 'applaud'}
            size={20}
            hitSlop={10}
            color={userApplauseCount ? applauseFillColor : applauseOutlineColor}
            disabled={disableApplause}
            accessibilityLabel={translate('engagementStats.applaud')}
            onPress={applaud}
          >
            {showGlyphOnApplaud && glyph ? (
              <Glyph
                size={moderateScale(50)}
                text={`+${formatEngagementStats(userApplauseCount)}`}
                shown={glyph === 'shown'}
                verticalOffset={30}
              />
            ) : null}
          </IconButton>
          {totalApplauseCount ? (
            <PressableOpacity
              hitSlop={countSlop}
              disabled={disableApplause || glyph === 'shown'}
              accessibilityLabel={translate('applauseScreen.applauseCount', { applauseCount: totalApplauseCount })}
              onPress={() => goToApplauseScreen(navigation, { object_id: objectId, object_type: objectType })}
            >
              {count}
            </PressableOpacity>
          ) : (
            count
          )}
        </Box>
      ) : null}
      {showComments ? (
        <PressableOpacity
          hitSlop={10}
          disabled={disableComments}
          accessibilityLabel={translate('engagementStats.comments', { count: commentCount ?? 0 })}
          onPress={() => openComments(objectType, objectId)}
          style={styles.comments}
        >
          <Icon icon={commentIcon} size={20} color={hasCommented ? commentFillColor : commentOutlineColor} />
          <Text text={formatEngagementStats(commentCount ?? 0)} fontPreset="SMALL_BOOK" color="black" />
        </PressableOpacity>
      ) : null}
    </Box>
  )
})

const commentIcons = {
  open: { own: 'commentFillLarge', none: 'commentOutlineLarge' },
  closed: { own: 'commentMute', none: 'commentOutlineMute' },
} as const

const countSlop = { top: 10, bottom: 10, right: 10 }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  applause: { width: 85, flexDirection: 'row', alignItems: 'center', gap: 8 },
  comments: { flexDirection: 'row', alignItems: 'center', gap: 8 },
})
