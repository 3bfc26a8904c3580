import { useFocusEffect } from '@react-navigation/native'
import { usePullLoader } from 'app/components/use-pull-loader'
import { Line } from 'app/design-system/components/atoms/line'
import { List, type ListHandle } from 'app/design-system/components/atoms/list'
import { Text } from 'app/design-system/components/atoms/text'
import type { InputRef } from 'app/design-system/components/molecules/inputs/field.types'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { SwipeableCellContextModel } from 'app/design-system/components/molecules/swipeable-cell'
import { showFailure } from 'app/dialogs/show-failure'
import type { CommentsScreen } from 'app/models/content-store/comments-screen'
import type { Comment } from 'app/models/records/comment'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { openKeyboard } from 'app/platform/inputs/open-keyboard'
import { moderateScale } from 'app/theme/scale'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useRef, useState } from 'react'
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import { CommentRow } from './comment-row'
import { CommentedObject, type CommentedObjectProps } from './commented-object'
import { useCommentActions } from './use-comment-actions'
import { useScrollToComment } from './use-scroll-to-comment'

interface CommentsListProps extends Pick<CommentedObjectProps, 'communityId' | 'eventId'> {
  model: CommentsScreen
  inputRef: InputRef
  onDeleteObject: () => void
}

/** The commented object, and below it the threads. A row swiped to the left shows its actions. */
export const CommentsList = observer(function CommentsList({
  model,
  inputRef,
  onDeleteObject,
  ...place
}: CommentsListProps) {
  const list = useRef<ListHandle>(null)
  const [cells] = useState(() => SwipeableCellContextModel.create())
  const [isSwiping, setIsSwiping] = useState(false)
  useEffect(() => cells.setOnSwipingCellChanged(setIsSwiping), [cells])
  const drag = useRef({ isDragging: false, offset: 0 })
  const actions = useCommentActions(model, () => openKeyboard(inputRef))
  useScrollToComment(model, list)

  const closeRow = useCallback(() => cells.setActiveIndex(null), [cells])
  useFocusEffect(useCallback(() => closeRow, [closeRow]))
  const { isCommentingDisabled, comments } = model
  // Rows are opened by index: another comment could take the place of the open one.
  useEffect(closeRow, [closeRow, comments.length])

  /** Tracks the list's height, so that a growing reply field doesn't cover the comment above it. */
  const height = useRef(0)
  const keepBottom = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const covered = height.current - layout.height
    height.current = layout.height
    if (covered && model.replyingCommentId) list.current?.scrollToOffset({ offset: drag.current.offset + covered })
  }

  const load = async () => {
    if (!model.isObjectLoaded) void model.fetchCommentsObject()
    showFailure(await model.fetchComments())
  }
  const { isRefreshing, refresh } = usePullLoader(model.loadingFetchComments && model.areCommentsLoaded, load)
  const toggleReplies = useStableCallback((comment: Comment, index: number) => {
    closeRow()
    if (model.areRepliesShown(comment.id)) return model.hideRepliesForComment(comment.id)
    model.showRepliesForComment(comment.id)
    model.setScrollToComment({ commentIndex: index })
  })

  const renderItem = useCallback(
    ({ item, index }: { item: string; index: number }) => (
      <CommentRow {...{ item, index, model, cells, actions, closeRow, toggleReplies }} />
    ),
    [model, cells, actions, closeRow, toggleReplies],
  )

  return (
    <View onLayout={keepBottom} style={styles.frame}>
      <List
        ref={list}
        data={model.rows}
        extraData={model.rows} // without it a row that only moves keeps its old index on phones
        keyExtractor={(id) => id}
        renderItem={renderItem}
        refreshing={isRefreshing}
        onRefresh={refresh}
        scrollEnabled={!isSwiping}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        onScrollBeginDrag={() => {
          closeRow()
          drag.current.isDragging = true
        }}
        onScrollEndDrag={() => {
          drag.current.isDragging = false
        }}
        onScroll={({ nativeEvent }) => {
          const { y } = nativeEvent.contentOffset
          if (drag.current.isDragging && drag.current.offset - y > 40) hideKeyboard()
          drag.current.offset = y
        }}
        ListHeaderComponent={
          <>
            <CommentedObject {...place} model={model} onOpenMenu={closeRow} onDelete={onDeleteObject} />
            {model.isObjectLoaded ? <Line /> : null}
            {isCommentingDisabled ? (
              <Text
                tx={comments.length ? 'comments.commentsDisabledNonEmpty' : 'comments.commentsDisabled'}
                fontPreset="SUBBODY_BOOK"
                color="darkGrey"
                textAlign="center"
                style={styles.disabled}
              />
            ) : null}
          </>
        }
        ListEmptyComponent={
          isCommentingDisabled && model.state === 'done' ? null : (
            <ListState state={model.state} tx="comments.beTheFirstComment" onRetry={load} />
          )
        }
      />
    </View>
  )
})

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { flexGrow: 1 },
  disabled: { padding: moderateScale(16) },
})
