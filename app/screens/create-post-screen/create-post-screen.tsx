import { PersonaSwitcherBottomSheet } from 'app/components/persona-sheet'
import { Screen } from 'app/components/screen'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Loader } from 'app/design-system/components/atoms/loader'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { SpacerRow, TextRow } from 'app/design-system/components/molecules/rows'
import { TextWithEntitiesInput } from 'app/design-system/components/molecules/text-with-entities-input'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { goToCreatePostAllowCommentsScreen, goToCreatePostTaggingScreen } from 'app/go-to'
import { shareObjectFromExternalMedia } from 'app/models/media-store/share-object'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { focusKeyboard } from 'app/platform/inputs/focus-keyboard'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { type WithInAppNotification, withInAppNotification } from 'app/services/in-app-notification'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { ScrollView, type TextInput, View } from 'react-native'
import { NotFoundScreen } from '../not-found-screen'
import { AddMediaActionMenu } from './add-media-action-menu'
import { styles } from './create-post-screen.styles'
import { MediaThumbnail } from './media-thumbnail'
import { PersonaHeader } from './persona-header'
import { ShareObjectPreview } from './share-object-preview'
import { type TagKind, TagRows } from './tag-rows'
import { usePostForm } from './use-post-form'
import { usePosting } from './use-posting'
import { useUnsentPost } from './use-unsent-post'

const ofGroups = ['people', 'games'] as const
const ofOthers = [...ofGroups, 'communities', 'events'] as const

/** Writes a new post, or edits one. */
export const CreatePostScreen = withInAppNotification(
  observer(function CreatePostScreen({
    navigation,
    route: { params = {} },
    showInAppNotification,
  }: ScreenProps<'createPostScreen'> & WithInAppNotification) {
    const { mentionsStore } = useStores()
    const { post, entryPoint, groupId } = params
    const written = useUnsentPost(params)
    const form = usePostForm(params, written)
    const { isBusy, isGone, submit } = usePosting(written, params, { showInAppNotification })
    const field = useRef<TextInput>(null)
    const mediaMenu = useSheetRef()
    const personaSheet = useSheetRef()
    const canSubmit = form.hasContent && !isBusy
    const isNew = !written.id

    const press = () => {
      mentionsStore.hideMentionsView()
      if (form.hasLostPersona) {
        written.setCommunityId(undefined)
        return showGeneralAlert({ titleTx: 'reportReview.notAllowed' })
      }
      written.trimWhiteSpace()
      submit()
    }
    const pressMedia = () => {
      if (form.hasMedia)
        return showGeneralAlert({
          titleTx: 'createPostScreen.confirmRemoveMedia',
          buttons: [
            { tx: 'common.cancel', style: 'cancel' },
            { tx: 'common.remove', style: 'destructive', onPress: () => written.attach({}) },
          ],
        })
      hideKeyboard()
      mediaMenu.current?.present()
    }
    const openTags = (tag: TagKind) => {
      field.current?.blur()
      goToCreatePostTaggingScreen(navigation, {
        tag,
        multiple: tag !== 'games',
        current: written.tags[tag],
        groupId,
        rejectedCommunityTagIds: form.rejectedCommunityTagIds,
      })
    }

    if (isGone) return <NotFoundScreen />
    return (
      <Screen statusBarColor={palette.white} backgroundColor={palette.navBG} testID="CreatePost.Screen">
        <NavigationBar
          backgroundColor="white"
          leftPreset="back_button"
          titleTx={post ? 'createPostScreen.editingPost' : 'createPostScreen.createAPost'}
          rightComponent={isBusy ? <Loader size={20} /> : undefined}
          rightTx={post ? 'common.save' : 'common.post'}
          rightTextColor={palette.tolvaBlue}
          rightTextStyle={!canSubmit && styles.disabled}
          rightDisabled={!canSubmit}
          onRightPress={press}
        />
        <View style={styles.body}>
          <ScrollView
            scrollEnabled={!mentionsStore.mentionsViewVisible}
            keyboardDismissMode="on-drag"
            keyboardShouldPersistTaps="handled"
          >
            <View style={styles.post}>
              {form.isPersonaKnown ? (
                <PersonaHeader
                  communityPersona={form.persona}
                  hideDropdown={!isNew || entryPoint === 'group'}
                  dropdownOnPress={() => {
                    hideKeyboard()
                    personaSheet.current?.present()
                  }}
                />
              ) : (
                <Loader size={34} containerStyle={styles.persona} />
              )}
              <View style={styles.content}>
                <MediaThumbnail media={written.media} shareObject={written.shareObject} post={post} />
                <TextWithEntitiesInput
                  inputRef={field}
                  textWithEntities={written}
                  isTextKept
                  textProps={{ fontPreset: 'SUBBODY_BOOK' }}
                  placeholderTx={form.hasMedia ? 'createPostScreen.addCaption' : 'createPostScreen.typeSomething'}
                  useInlineMentionsContainer
                  editable={!isBusy}
                  containerStyle={styles.field}
                  inputStyle={styles.input}
                />
              </View>
              {written.isMediaLost ? (
                <Announcement>
                  <Text tx="directMessageScreen.mediaLost" fontPreset="SMALL_BOOK" color="grey" style={styles.lost} />
                </Announcement>
              ) : null}
              {isNew && !form.card ? (
                <TextButton
                  tx={form.hasMedia ? 'createPostScreen.removeMedia' : 'createPostScreen.addMedia'}
                  color={form.hasMedia ? 'alertRed' : 'tolvaBlue'}
                  fontSize="subBody"
                  hitSlop={10}
                  onPress={pressMedia}
                  style={styles.mediaButton}
                />
              ) : null}
              {form.card ? <ShareObjectPreview shareObject={form.card} /> : null}
            </View>
            <SpacerRow />
            <TagRows tags={written.tags} kinds={groupId ? ofGroups : ofOthers} goToTagScreen={openTags} />
            <SpacerRow />
            <TextRow
              titleTx="createPostScreen.allowComments"
              titleFontPreset="BODY_BOOK"
              rightTx={written.commenting_disabled ? 'common.noOne' : 'common.everyone'}
              rightTextStyle={styles.choice}
              rightIcon="grayCarrot"
              containerStyle={styles.row}
              onPress={() =>
                goToCreatePostAllowCommentsScreen(navigation, { commenting_disabled: written.commenting_disabled })
              }
            />
          </ScrollView>
          {isBusy ? <View style={styles.cover} /> : null}
        </View>
        <AddMediaActionMenu
          sheetRef={mediaMenu}
          onMediaSelected={(media) => written.attach({ media })}
          onExternalMediaSelected={(media) => written.attach({ shareObject: shareObjectFromExternalMedia(media) })}
        />
        <PersonaSwitcherBottomSheet
          sheetRef={personaSheet}
          headerTx="createPostScreen.createAPostAs"
          selectedCommunity={form.persona}
          onSelectCommunity={(community) => {
            written.setCommunityId(community?.id)
            personaSheet.current?.dismiss()
          }}
          onDismiss={() => focusKeyboard(field)}
        />
      </Screen>
    )
  }),
)
