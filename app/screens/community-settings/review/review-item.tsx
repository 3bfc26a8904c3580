import { useNavigation } from '@react-navigation/native'
import { CommentItem } from 'app/components/comment-item'
import { GenericMedia } from 'app/components/media'
import { getTimeFromNowText } from 'app/dates/dates'
import { Button } from 'app/design-system/components/atoms/button'
import { ReadMoreText } from 'app/design-system/components/atoms/read-more-text'
import { Text } from 'app/design-system/components/atoms/text'
import { PostHeader } from 'app/design-system/components/molecules/post-header'
import { goToCommentScreen } from 'app/go-to'
import { show } from 'app/go-to/steps'
import { type TxKey, translate } from 'app/i18n/translate'
import {
  type CommunityReviewAction,
  type CommunityUserReport,
  isReport,
} from 'app/models/community-settings-store/moderation-records'
import type { UserMedia } from 'app/models/records/user-media'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useReportScreenContext } from './report-screen-context'

/** A report, or a post that tags the community, with buttons to decide on it. */
export const ReviewItem = ({ item }: { item: CommunityReviewAction }) => (
  <View role="listitem" style={styles.item}>
    {isReport(item) ? <Report report={item} /> : <PostRequest post={item} />}
  </View>
)

const Report = observer(({ report }: { report: CommunityUserReport }) => {
  const { onPressKeep, onPressRemove } = useReportScreenContext()
  const { community } = useStores().communitySettingsStore
  const { reporterUser, reportedUser, categoryText, message, rule_id, media, comment, canRemove } = report
  const rule = community?.rules.find(({ id }) => id === rule_id)?.title
  const deleted = translate('reportReview.deletedUser')
  return (
    <>
      <TopLine
        text={translate('reviewItem.reportedFor', {
          reporterUser: reporterUser?.username ?? deleted,
          reportedUser: reportedUser?.username ?? deleted,
          reason: categoryText ?? translate('reportSheet.other'),
        })}
        date={report.created_at}
      />
      {rule ? <Text tx="reportReview.ruleBroken" txOptions={{ rule }} fontPreset="SUBBODY_MEDIUM" /> : null}
      {media ? (
        <Post post={media} />
      ) : comment ? (
        <ReportedComment report={report} />
      ) : (
        <PostHeader username={reportedUser?.username ?? deleted} avatar={reportedUser?.profilePicUrl} />
      )}
      {message ? (
        <View>
          <Text tx="reviewItem.description" fontPreset="SUBBODY_MEDIUM" />
          <ReadMoreText text={message} />
        </View>
      ) : null}
      <Buttons
        left={['common.keep', () => onPressKeep(report)]}
        right={[canRemove ? 'common.remove' : 'reviewItem.takeAction', () => onPressRemove(report)]}
      />
    </>
  )
})

const PostRequest = observer(({ post }: { post: UserMedia }) => {
  const { onPressApprove, onPressDeny } = useReportScreenContext()
  const { community } = useStores().communitySettingsStore
  const names = { username: post.poster.name, communityName: community?.name ?? '' }
  return (
    <>
      <TopLine text={translate('reviewItem.taggedPost', names)} date={post.created_at} />
      <Post post={post} />
      <Buttons
        left={['common.deny', () => onPressDeny(post.id)]}
        right={['common.approve', () => onPressApprove(post)]}
      />
    </>
  )
})

const TopLine = observer(({ text, date }: { text: string; date: Date | null }) => (
  <View style={styles.line}>
    <Text text={text} fontPreset="BODY_BOOK" numberOfLines={3} style={styles.text} />
    {date ? <Text text={getTimeFromNowText(date)} fontPreset="SMALL_BOOK" color="darkGrey" /> : null}
  </View>
))

/** Returns a function that opens the staff's page about a user. */
function useOpenOverview(userId: string | null | undefined) {
  const navigation = useNavigation()
  const { communityId } = useReportScreenContext()
  return () => {
    if (userId) show(navigation as Parameters<typeof show>[0], 'userOverview', { userId, communityId })
  }
}

const Post = observer(({ post }: { post: UserMedia }) => (
  <GenericMedia
    item={post}
    disableApplause
    showEngagementBar={false}
    showItemHeaderButton={false}
    showTimestamp={false}
    onPressPoster={useOpenOverview(post.poster.user_id)}
  />
))

const ReportedComment = observer(({ report: { comment } }: { report: CommunityUserReport }) => {
  const openOverview = useOpenOverview(comment?.commentor.user_id)
  if (!comment) return null
  const { id, object_id, object_type } = comment
  return (
    <CommentItem
      item={comment}
      showApplause={false}
      indentDepth={false}
      onPressPoster={openOverview}
      onPress={() => goToCommentScreen(null, { objectId: object_id, objectType: object_type, scrollToCommentId: id })}
    />
  )
})

type Decision = [tx: TxKey, onPress: () => void]

const Buttons = ({ left, right }: { left: Decision; right: Decision }) => (
  <View style={styles.buttons}>
    <Button tx={left[0]} onPress={left[1]} preset="cta_small" theme="secondary_black" style={{ flex: 1 }} />
    <Button tx={right[0]} onPress={right[1]} preset="cta_small" theme="primary_tolva_blue" style={{ flex: 2 }} />
  </View>
)

const styles = StyleSheet.create({
  item: { gap: moderateScale(10), padding: moderateScale(20) },
  line: { flexDirection: 'row', gap: moderateScale(10) },
  text: { flex: 1, minWidth: 0 }, // wraps long names
  buttons: { flexDirection: 'row', gap: moderateScale(10), marginTop: moderateScale(6) },
})
