import { LONGEST } from 'app/api/records/limits'
import type { ObjectType } from 'app/api/records/object-types'
import { TextField } from 'app/components/legacy/text-field'
import { PersonaSwitcherBottomSheet } from 'app/components/persona-sheet'
import { CommunityAvatar } from 'app/design-system/components/atoms/avatar'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Loader } from 'app/design-system/components/atoms/loader'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import type { InputRef } from 'app/design-system/components/molecules/inputs/field.types'
import { TextWithEntitiesInput } from 'app/design-system/components/molecules/text-with-entities-input'
import { translate } from 'app/i18n/translate'
import type { CommentsScreen } from 'app/models/content-store/comments-screen'
import { useStores } from 'app/models/root-store/root-store-context'
import { passFocus, returnFocus } from 'app/platform/accessibility/return-focus'
import { focusKeyboard } from 'app/platform/inputs/focus-keyboard'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { keepFocus } from 'app/platform/inputs/keep-focus'
import { useWithoutLateCorrection } from 'app/platform/inputs/late-correction'
import { useAppWindow } from 'app/platform/window/safe-area'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { KEYBOARD_ANIMATION_TIME, SHOW_HIDE_REPLIES_CONTAINER_HEIGHT } from './constants'
import { DraftBar } from './draft-bar'
import { usePostComment } from './use-post-comment'

const PADDING = moderateScale(12)

interface CommentInputProps {
  objectId: string
  objectType: ObjectType
  inputRef: InputRef
  commentsScreenModel: CommentsScreen
}

/** Where a comment, a reply or an edit is written. */
export const CommentInput = observer(function CommentInput({
  objectId,
  objectType,
  inputRef,
  commentsScreenModel: model,
}: CommentInputProps) {
  const { userStore, communityStore, featureFlagStore } = useStores()
  const { bottom } = useSafeAreaInsets()
  const { height } = useAppWindow()
  const sheet = useSheetRef()
  const [isFocused, setIsFocused] = useState(false)
  const { comment: draft, editingComment: edited } = model
  const personas = communityStore.communitiesWithPermission('post_for_community')
  const community = personas.find(({ id }) => id === draft.communityId) ?? null
  const { isPosting, post } = usePostComment(model, {
    objectType,
    objectId,
    communityId: communityStore.knowsUserCommunities ? community?.id : draft.communityId,
  })
  const setPlainText = useWithoutLateCorrection(inputRef, draft.text ?? '', draft.setText)
  const canPost = Boolean(draft.text) && model.isTargetKnown

  const persona = edited
    ? { name: edited.commentor.name, picture: edited.commentor.imgUrl }
    : { name: community?.name ?? userStore.username, picture: community?.img_url ?? userStore.profilePictureUrl }

  const openPersonas = () => {
    hideKeyboard()
    sheet.current?.present()
  }
  /** Keeps the comment being replied to above the keyboard. */
  const focus = () => {
    setIsFocused(true)
    const { replyingCommentId: id, scrollToComment } = model
    if (!id || scrollToComment.commentId || scrollToComment.commentIndex !== undefined) return
    model.showRepliesForComment(id)
    model.setScrollToComment({
      commentId: id,
      viewPosition: 1,
      viewOffset: model.commentHasReplies(id) ? SHOW_HIDE_REPLIES_CONTAINER_HEIGHT : 0,
      delay: KEYBOARD_ANIMATION_TIME,
    })
  }

  // Longer texts scroll within the field.
  const maxHeight = height / 4
  const field = {
    placeholder: translate(edited ? 'comments.editCommentAsEllipsis' : 'comments.commentAsEllipsis', {
      name: [...(persona.name ?? '')].slice(0, LONGEST.username).join('').trimEnd(), // one line, no emoji cut in half
    }),
    isTextKept: true,
    onFocus: focus,
    onBlur: () => setIsFocused(false),
  }
  return (
    <View style={[styles.box, { paddingBottom: isFocused ? 0 : bottom / 2 }]}>
      <DraftBar model={model} onCancel={() => passFocus(inputRef.current)} />
      <View style={styles.row}>
        {personas.length ? (
          <PressableOpacity
            accessibilityLabel={translate('comments.commentAs')}
            disabled={Boolean(edited)}
            onPress={openPersonas}
            style={styles.persona}
          >
            <CommunityAvatar source={persona.picture} communityName={persona.name} size={26} />
            <Icon icon="downCarrot" size={10} color="darkGrey" />
          </PressableOpacity>
        ) : null}
        {featureFlagStore.useTextWithEntitiesCommentsScreen ? (
          <TextWithEntitiesInput
            {...field}
            inputRef={inputRef}
            textWithEntities={draft}
            maxLength={LONGEST.text}
            textProps={{ fontPreset: 'SUBBODY_BOOK' }}
            containerStyle={styles.input}
            inputStyle={[styles.reach, { maxHeight }]}
          />
        ) : (
          <TextField
            {...field}
            forwardedRef={inputRef}
            multiline
            maxLength={LONGEST.plainComment}
            value={draft.text ?? ''}
            onChangeText={setPlainText}
            style={styles.input}
            inputStyle={[styles.plainText, styles.reach, { maxHeight }]}
          />
        )}
        {isPosting ? (
          <Loader size={20} containerStyle={styles.button} />
        ) : (
          <View {...keepFocus}>
            <TextButton
              tx={edited ? 'common.save' : 'common.post'}
              fontSize="subBody"
              color={canPost ? 'tolvaBlue' : 'lightGrey'}
              disabled={!canPost}
              hitSlop={10}
              onPress={() => {
                void post()
                returnFocus(inputRef.current) // a loader takes the button's place
              }}
              style={styles.button}
            />
          </View>
        )}
      </View>
      <PersonaSwitcherBottomSheet
        sheetRef={sheet}
        headerTx="comments.commentAs"
        selectedCommunity={community}
        onSelectCommunity={(chosen) => {
          draft.setCommunityId(chosen?.id)
          sheet.current?.dismiss()
        }}
        onDismiss={() => focusKeyboard(inputRef)} // the page can't take the focus before the sheet is gone
      />
    </View>
  )
})

const styles = StyleSheet.create({
  box: { borderTopWidth: 1, borderColor: palette.passiveGrey, backgroundColor: palette.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10), padding: PADDING },
  persona: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4) },
  /** Presses above and below the words count, too. */
  input: { flex: 1, marginVertical: -PADDING },
  reach: { paddingVertical: PADDING },
  plainText: { height: 'auto', fontSize: moderateScale(15) },
  button: { minWidth: moderateScale(36), alignItems: 'center' },
})
