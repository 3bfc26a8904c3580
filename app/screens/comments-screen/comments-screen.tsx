import { Screen } from 'app/components/screen'
import { useClearLowerEdge } from 'app/components/use-clear-lower-edge'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { MentionsContext } from 'app/design-system/components/molecules/text-with-entities-input/mentions'
import { useScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { autorun } from 'mobx'
import { observer } from 'mobx-react-lite'
import { use, useEffect, useRef } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { NotFoundScreen } from '../not-found-screen'
import { CommentInput } from './comment-input'
import { CommentsList } from './comments-list'

/** A post, an activity or an event with its comments. */
export const CommentsScreen = observer(function CommentsScreen({
  route: { key, params },
  navigation,
}: ScreenProps<'commentsScreen'>) {
  const { contentStore, mentionsStore } = useStores()
  const { objectType, objectId, scrollToCommentId, communityId, eventId } = params
  const model = useScreenModel('Comments', objectType, objectId)
  const input = useRef<TextInput>(null)
  useClearLowerEdge()
  const { MentionsView } = use(MentionsContext) ?? {}

  useEffect(() => {
    const stop = autorun(() => mentionsStore.setNearby(model.otherAuthors))
    return () => {
      stop()
      mentionsStore.setNearby([])
    }
  }, [model, mentionsStore])

  const post = model.commentsObjectMedia
  const videoId = post?.type === 'video' ? post.id : undefined
  useEffect(() => {
    if (videoId) contentStore.setPlayingMediaId(key, videoId)
    return () => contentStore.setPlayingMediaId(key, null)
  }, [videoId, key, contentStore])

  useEffect(() => {
    if (scrollToCommentId) model.setScrollToComment({ commentId: scrollToCommentId, shouldHighlight: true })
  }, [scrollToCommentId, model])

  const goBack = () => {
    contentStore.clearCommentsObject()
    navigation.goBack()
  }
  if (model.isObjectGone) return <NotFoundScreen />
  return (
    <Screen backgroundColor="white">
      <NavigationBar titleTx="comments.header" leftPreset="back_button" onLeftPress={goBack} backgroundColor="white" />
      <View style={styles.list}>
        <CommentsList {...{ model, communityId, eventId }} inputRef={input} onDeleteObject={goBack} />
        {MentionsView ? <MentionsView containerStyle={StyleSheet.absoluteFill} /> : null}
      </View>
      {model.isCommentingDisabled ? null : (
        <CommentInput objectId={objectId} objectType={objectType} inputRef={input} commentsScreenModel={model} />
      )}
    </Screen>
  )
})

const styles = StyleSheet.create({ list: { flex: 1 } })
