import { GenericActivity } from 'app/components/activity-item'
import { CommunityEvent } from 'app/components/community-event'
import { GenericMedia } from 'app/components/media'
import { ActivityActionMenu, MediaActionMenu } from 'app/components/media-action-menu'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import type { CommentsScreen } from 'app/models/content-store/comments-screen'
import type { UserMedia } from 'app/models/records/user-media'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet } from 'react-native'

export interface CommentedObjectProps {
  model: CommentsScreen
  /** Where the post was opened, for its menu. */
  communityId?: string
  eventId?: string
  onOpenMenu: () => void
  onDelete: () => void
}

/** What the comments are about, with its menu. */
export const CommentedObject = observer(function CommentedObject({
  model: { commentsObjectMedia: post, commentsObjectActivity: activity, commentsObjectEvent: event },
  communityId,
  eventId,
  onOpenMenu,
  onDelete,
}: CommentedObjectProps) {
  const [menuPost, setMenuPost] = useState<UserMedia>()
  const sheet = useSheetRef()

  if (post) {
    const openMenu = () => {
      onOpenMenu()
      setMenuPost(post)
    }
    return (
      <>
        <GenericMedia
          item={post}
          handleItemHeaderButtonPress={openMenu}
          containerStyle={styles.object}
          disableComments
        />
        <MediaActionMenu
          item={menuPost}
          onClose={() => setMenuPost(undefined)}
          onDeleteUserMedia={onDelete}
          {...{ communityId, eventId }}
        />
      </>
    )
  }
  if (event) return <CommunityEvent item={event} containerStyle={styles.object} disableComments />
  if (!activity) return null
  const openMenu = () => {
    onOpenMenu()
    sheet.current?.present()
  }
  return (
    <>
      <GenericActivity
        item={activity}
        handleItemHeaderButtonPress={openMenu}
        containerStyle={styles.object}
        disableComments
      />
      <ActivityActionMenu
        sheetRef={sheet}
        activity={activity}
        hideMenu={() => sheet.current?.dismiss()}
        onDeleteUserActivity={onDelete}
      />
    </>
  )
})

const styles = StyleSheet.create({ object: { paddingHorizontal: moderateScale(15) } })
