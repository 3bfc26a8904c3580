import { GenericMedia } from 'app/components/media'
import { MediaActionMenu } from 'app/components/media-action-menu'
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
  model,
  communityId,
  eventId,
  onOpenMenu,
  onDelete,
}: CommentedObjectProps) {
  const [menuPost, setMenuPost] = useState<UserMedia>()
  const post = model.commentsObjectMedia
  if (!post) return null
  return (
    <>
      <GenericMedia
        item={post}
        handleItemHeaderButtonPress={(item) => {
          onOpenMenu()
          setMenuPost(item)
        }}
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
})

const styles = StyleSheet.create({ object: { paddingHorizontal: moderateScale(15) } })
