import { Text } from 'app/design-system/components/atoms/text'
import { ActionMenu } from 'app/design-system/components/molecules/action-menu'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import { IS_IOS } from 'app/platform/constants'
import type { PickedMedia } from 'app/platform/media/image-picker'
import { showImagePicker } from 'app/services/image-picker'
import { moderateScale } from 'app/theme/scale'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LinkField, type LinkFieldProps } from './link-field'

interface AddMediaActionMenuProps {
  sheetRef: SheetRef
  onMediaSelected: (media: PickedMedia) => void
  onExternalMediaSelected: LinkFieldProps['onFound']
}

/** Adds a photo or video from the gallery, or one behind a link. */
export function AddMediaActionMenu({ sheetRef, onMediaSelected, onExternalMediaSelected }: AddMediaActionMenuProps) {
  const [isLinkPage, setIsLinkPage] = useState(false)
  const [isTyping, setIsTyping] = useState(false)
  const close = () => sheetRef.current?.dismiss()

  const pick = async () => {
    const media = await showImagePicker().catch(() => null) // cancelled, or already reported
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
                subTitleNumberOfLines: 2,
                leftIcon: 'world1',
                onPress: () => setIsLinkPage(true),
              },
            ]
      }
    />
  )
}

const styles = StyleSheet.create({
  header: { gap: moderateScale(12), paddingHorizontal: moderateScale(20), paddingVertical: moderateScale(10) },
})
