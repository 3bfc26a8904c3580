import type { ExternalMediaRecord } from 'app/api/records/posts'
import { Text } from 'app/design-system/components/atoms/text'
import { ActionMenu } from 'app/design-system/components/molecules/action-menu'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { GeneralInput } from 'app/design-system/components/molecules/inputs'
import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { IS_IOS } from 'app/platform/constants'
import type { PickedMedia } from 'app/platform/image-picker'
import { showImagePicker } from 'app/services/image-picker'
import { moderateScale } from 'app/theme/scale'
import { latestOnly } from 'app/utils/latest-only'
import { useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

interface AddMediaActionMenuProps {
  sheetRef: SheetRef
  onMediaSelected: (media: PickedMedia) => void
  onExternalMediaSelected: (media: ExternalMediaRecord & { url: string }) => void
}

/** Adds a photo or video from the gallery, or one behind a link. */
export function AddMediaActionMenu({ sheetRef, onMediaSelected, onExternalMediaSelected }: AddMediaActionMenuProps) {
  const [isLinkPage, setIsLinkPage] = useState(false)
  const [isTyping, setIsTyping] = useState(false)
  const close = () => sheetRef.current?.dismiss()

  const pick = async () => {
    const media = await showImagePicker().catch(() => null) // cancelled, or refused in words
    if (media) onMediaSelected(media)
    close()
  }
  const reset = () => {
    setIsLinkPage(false)
    setIsTyping(false)
  }

  return (
    <ActionMenu
      sheetRef={sheetRef}
      accessibilityLabel={translate(isLinkPage ? 'addMediaActionMenu.pasteLink' : 'addMediaActionMenu.selectMediaType')}
      snapPoints={[isTyping && IS_IOS ? '70%' : '50%']}
      showFooterGradient={false}
      onDismiss={reset}
      listHeaderComponent={
        <View style={styles.header}>
          <Text
            tx={isLinkPage ? 'addMediaActionMenu.pasteLink' : 'addMediaActionMenu.selectMediaType'}
            fontPreset="CALLOUT_MEDIUM"
          />
          {isLinkPage ? (
            <LinkField
              onFocusChange={setIsTyping}
              onFound={(media) => {
                onExternalMediaSelected(media)
                close()
              }}
            />
          ) : null}
        </View>
      }
      menuItems={
        isLinkPage
          ? []
          : [
              { titleTx: 'addMediaActionMenu.gallery', leftIcon: 'multiMedia', onPress: () => void pick() },
              {
                titleTx: 'addMediaActionMenu.link',
                subTitleTx: 'addMediaActionMenu.linkSub',
                leftIcon: 'world1',
                onPress: () => setIsLinkPage(true),
              },
            ]
      }
    />
  )
}

interface LinkFieldProps {
  onFound: AddMediaActionMenuProps['onExternalMediaSelected']
  onFocusChange: (isFocused: boolean) => void
}

function LinkField({ onFound, onFocusChange }: LinkFieldProps) {
  const { mediaStore } = useStores()
  const [errorTx, setErrorTx] = useState<TxKey>()
  const newest = useRef('')
  const validate = useMemo(() => latestOnly((url: string) => mediaStore.validateExternalMediaUrl(url)), [mediaStore])

  const change = async (url: string) => {
    newest.current = url
    setErrorTx(undefined)
    if (!url) return
    const result = await validate(url)
    if (url !== newest.current) return // the answer is for an older text
    if (result.kind === 'ok') {
      newest.current = ''
      onFound({ ...result.externalMedia, url })
    } else if (result.kind === 'content-too-large') setErrorTx('addMediaActionMenu.linkErrorFileSize')
    else if (result.kind !== 'stale') setErrorTx('addMediaActionMenu.linkError')
  }
  return (
    <>
      <GeneralInput
        placeholderTx="addMediaActionMenu.pasteLinkPlaceholder"
        onChangeText={(text) => void change(text)}
        onFocus={() => onFocusChange(true)}
        onBlur={() => onFocusChange(false)}
        isError={Boolean(errorTx)}
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="url"
        autoFocus
      />
      {errorTx ? (
        <Text tx={errorTx} fontPreset="SUBBODY_BOOK" color="alertRed" textAlign="center" role="alert" />
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  header: { gap: moderateScale(12), paddingHorizontal: moderateScale(20), paddingVertical: moderateScale(10) },
})
