import type { MediaFile } from 'app/api/families/direct-messages'
import { ActionMenu, IconButton, useSheetRef } from 'app/design-system'
import { translate } from 'app/i18n/translate'
import { keepFocus } from 'app/platform/keep-focus'
import { showImagePicker } from 'app/services/image-picker/show-image-picker'
import { circle } from 'app/theme/circle'
import { moderateScale } from 'app/theme/scale'
import { tellFailure } from 'app/utils/tell-failure'
import { wait } from 'app/utils/wait'
import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { CustomComposer } from './composer'
import { MediaPreview } from './media-preview'

/** One sheet or the keyboard closes before the next one opens. */
const MENU_DELAY = 350

export interface Draft {
  text: string
  media: MediaFile | null
}

interface Props {
  placeholder?: string
  allowMediaPosting: boolean
  onSend(draft: Draft): Promise<{ kind: string }>
}

/** The row in which a message is written. What couldn't be sent comes back into it. */
export function ChatInput({ placeholder, allowMediaPosting, onSend }: Props) {
  const menu = useSheetRef()
  const [text, setText] = useState('')
  const [media, setMedia] = useState<MediaFile | null>(null)

  const send = async () => {
    setText('')
    setMedia(null)
    const result = await onSend({ text, media })
    if (result.kind === 'ok' || result.kind === 'stale') return
    // Behind what was typed since: neither of them may be lost.
    setText((since) => [since, text].filter(Boolean).join('\n'))
    setMedia((since) => since ?? media)
    tellFailure(result)
  }

  const openMenu = async () => {
    if (Keyboard.isVisible()) {
      Keyboard.dismiss()
      await wait(MENU_DELAY)
    }
    menu.current?.present()
  }
  const pick = async () => {
    menu.current?.dismiss()
    await wait(MENU_DELAY)
    const picked = await showImagePicker({ mediaType: 'any' }).catch(() => null)
    if (picked) setMedia({ uri: picked.path, type: picked.mime, width: picked.width, height: picked.height })
  }

  return (
    <>
      {media ? <MediaPreview media={media} onRemove={() => setMedia(null)} /> : null}
      <View style={styles.row}>
        {allowMediaPosting ? (
          <View {...keepFocus}>
            <IconButton
              icon="lonePlus"
              color="#3c3c43"
              size={16}
              hitSlop={8}
              accessibilityLabel={translate('directMessageScreen.addMedia')}
              onPress={() => void openMenu()}
              containerStyle={styles.add}
            />
          </View>
        ) : null}
        <CustomComposer
          text={text}
          onTextChanged={setText}
          placeholder={placeholder}
          enableSend={!!media}
          onPaste={([file]) => setMedia(file ?? null)}
          onSend={() => void send()}
        />
      </View>
      <ActionMenu
        sheetRef={menu}
        snapPoints={['20%']}
        showFooterGradient={false}
        menuItems={[{ titleTx: 'addMediaActionMenu.gallery', leftIcon: 'multiMedia', onPress: () => void pick() }]}
      />
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: moderateScale(8),
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(10),
  },
  add: {
    ...circle(moderateScale(32)),
    marginBottom: moderateScale(2),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#e8e8e9',
  },
})
