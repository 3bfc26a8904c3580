import { NavigationContext } from '@react-navigation/native'
import { getTimeFromNowText } from 'app/dates/dates'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { TextWithEntities } from 'app/design-system/components/atoms/text-with-entities'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import { goToCommunityScreen, goToProfileScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { CommentsScreen } from 'app/models/content-store/comments-screen'
import type { Comment } from 'app/models/records/comment'
import { useStores } from 'app/models/root-store/root-store-context'
import { Pressable } from 'app/platform/touch/pressable'
import { Box } from 'app/platform/views/box'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { sharedStyle } from 'app/theme/shared-style'
import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { ApplaudButton } from './applaud-button'
import { CommentFooter } from './comment-footer'
import { getCommentTextWrapperStyle, getIndentForDepth, getProfilePictureSize } from './comment-layout'
import { Glow } from './glow'

interface CommentItemProps {
  item: Comment
  style?: StyleProp<ViewStyle>
  onReply?: () => void
  showApplause?: boolean
  disableTouches?: boolean
  /** State of the thread that the comment belongs to. */
  commentsScreenModel?: CommentsScreen
  onPress?: () => void
  /** Opens the author's page by default. */
  onPressPoster?: () => void
  indentDepth?: boolean
}

/** One comment, or one reply. */
export const CommentItem = observer(function CommentItem({
  item,
  style,
  onReply,
  showApplause = true,
  disableTouches = false,
  commentsScreenModel: thread,
  onPress,
  onPressPoster,
  indentDepth = true,
}: CommentItemProps) {
  const { contentStore } = useStores()
  const navigation = use(NavigationContext)
  const { id, user_id, depth, commentor, created_at, archived } = item
  if (depth > 2) return null

  // Computed, so that a row re-renders only when its own comment's mark changes.
  const mark = computed(() => {
    if (thread?.isReplyingToComment(id)) return 'replying'
    return thread?.isEditingComment(id) || thread?.isCommentHighlighted(id) ? 'pointed at' : null
  }).get()
  const openPoster = () => {
    if (onPressPoster) onPressPoster()
    // A community's comment also contains the id of its writer, who must stay anonymous.
    else if (commentor.community_id) goToCommunityScreen(navigation, { communityId: commentor.community_id })
    else if (user_id)
      goToProfileScreen(navigation, { userId: user_id, username: commentor.name, profilePicUrl: commentor.imgUrl })
  }

  const row = {
    testID: 'Comment',
    style: [styles.row, indentDepth && sharedStyle({ paddingLeft: getIndentForDepth(depth) }), style],
  }
  const content = (
    <>
      <PressableOpacity disabled={disableTouches || Boolean(archived)} onPress={openPoster} style={styles.poster}>
        {archived ? null : (
          <UserAvatar
            source={commentor.imgUrl}
            username={commentor.name}
            size={getProfilePictureSize(depth)}
            containerStyle={styles.avatar}
          />
        )}
        <VerifiedText
          text={`${commentor.name || translate('comments.deletedUser')}\u00a0`}
          verified={Boolean(commentor.verified)}
          fontPreset="SUBBODY_BOLD"
          numberOfLines={2}
          containerStyle={styles.name}
        />
        {created_at ? (
          <Text text={getTimeFromNowText(created_at)} fontPreset="SMALL_BOOK" color="grey" style={styles.age} />
        ) : null}
      </PressableOpacity>
      <Box style={styles.body}>
        <Box style={styles.words}>
          <TextWithEntities
            textWithEntities={contentStore.makeTextWithEntities({
              text: item.comment,
              entities: item.text_entities ?? [],
            })}
            fontPreset="SUBBODY_BOOK"
            style={getCommentTextWrapperStyle(depth)}
          />
          {archived || item.disableReply ? null : (
            <CommentFooter
              item={item}
              isReplying={mark === 'replying'}
              canReply={Boolean(onReply) && !thread?.isCommentingDisabled}
              onReply={disableTouches ? undefined : onReply}
            />
          )}
        </Box>
        {showApplause && !archived ? <ApplaudButton engagementData={item.engagementData} /> : null}
      </Box>
      <Glow id={id} isOn={mark !== null} />
    </>
  )
  if (!onPress || disableTouches) return <Box {...row}>{content}</Box>
  return (
    <Pressable {...row} accessible={false} focusable={false} onPress={onPress}>
      {content}
    </Pressable>
  )
})

const styles = StyleSheet.create({
  row: {
    position: 'relative',
    paddingHorizontal: moderateScale(20),
    paddingTop: moderateScale(10),
    paddingBottom: moderateScale(5),
    backgroundColor: palette.white,
  },
  poster: { flexDirection: 'row', alignItems: 'center' },
  avatar: { marginRight: moderateScale(8) },
  name: { marginRight: moderateScale(4), flexGrow: 0, flexShrink: 1, flexBasis: 'auto' },
  age: { flexShrink: 0 },
  body: { flexDirection: 'row' },
  words: { flex: 1 },
})
