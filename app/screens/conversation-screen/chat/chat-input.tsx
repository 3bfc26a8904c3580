import type { MediaFile } from 'app/api/families/direct-messages'
import { ActionMenu, IconButton, Text, useSheetRef } from 'app/design-system'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { translate } from 'app/i18n/translate'
import { IS_WEB } from 'app/platform/constants'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { keepFocus } from 'app/platform/inputs/keep-focus'
import { showImagePicker } from 'app/services/image-picker/show-image-picker'
import { circle } from 'app/theme/circle'
import { moderateScale } from 'app/theme/scale'
import { wait } from 'app/utils/wait'
import { observer } from 'mobx-react-lite'
import type { RefObject } from 'react'
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native'
import { Composer } from './composer'
import { MediaPreview } from './media-preview'
import { useDraft } from './use-draft'

/** The keyboard closes before the menu opens. */
const MENU_DELAY = 350

interface Props {
  fieldRef: RefObject<TextInput | null>
  placeholder?: string
  allowMediaPosting: boolean
  /** The store's key for the conversation's draft and unsent messages. */
  place: string
  onSend(): void
}

/** The row in which a message is written. */
export const ChatInput = observer(function ChatInput({
  fieldRef,
  placeholder,
  allowMediaPosting,
  place,
  onSend,
}: Props) {
  const menu = useSheetRef()
  const [{ text, media, isMediaLost }, changeDraft] = useDraft(place)
  const setMedia = (chosen: MediaFile | null) => changeDraft({ media: chosen })

  const openMenu = async () => {
    if (Keyboard.isVisible()) {
      hideKeyboard()
      await wait(MENU_DELAY)
    }
    menu.current?.present()
  }
  const pick = async () => {
    const picked = await showImagePicker({ mediaType: 'any' }).catch(() => null)
    if (picked) setMedia({ uri: picked.path, type: picked.mime, width: picked.width, height: picked.height })
  }

  return (
    <>
      {media ? <MediaPreview media={media} onRemove={() => setMedia(null)} /> : null}
      {isMediaLost ? (
        <Announcement>
          <Text tx="directMessageScreen.mediaLost" fontPreset="SMALL_BOOK" color="grey" style={styles.lost} />
        </Announcement>
      ) : null}
      <View style={styles.row}>
        {allowMediaPosting ? (
          <View {...keepFocus}>
            <IconButton
              icon="lonePlus"
              color="#3c3c43"
              size={16}
              hitSlop={8}
              accessibilityLabel={translate('directMessageScreen.addMedia')}
              onPress={() => void (IS_WEB ? pick() : openMenu())}
              containerStyle={styles.add}
            />
          </View>
        ) : null}
        <Composer
          fieldRef={fieldRef}
          text={text}
          onTextChanged={(written) => changeDraft({ text: written })}
          placeholder={placeholder}
          enableSend={!!media}
          onPaste={([file]) => allowMediaPosting && setMedia(file ?? null)}
          onSend={onSend}
        />
      </View>
      <ActionMenu
        sheetRef={menu}
        snapPoints={['20%']}
        showFooterGradient={false}
        menuItems={[
          { titleTx: 'addMediaActionMenu.gallery', leftIcon: 'multiMedia', onPress: () => menu.current?.dismiss(pick) },
        ]}
      />
    </>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: moderateScale(8),
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(10),
  },
  lost: { paddingTop: moderateScale(8), paddingHorizontal: moderateScale(16) },
  add: {
    ...circle(moderateScale(32)),
    marginBottom: moderateScale(2),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#e8e8e9',
  },
})
