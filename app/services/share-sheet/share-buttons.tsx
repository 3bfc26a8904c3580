import type { ShareObject } from 'app/api/records/share-object'
import { Icon, type IconKey } from 'app/design-system/components/atoms/icon'
import { Loader } from 'app/design-system/components/atoms/loader'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { openNativeShareSheetForUrl } from 'app/dialogs/native-share'
import { goToCreatePostScreen } from 'app/go-to'
import type { TxKey } from 'app/i18n/translate'
import { SHARE_OBJECT_BOTTOMSHEET } from 'app/models/bottom-sheet-store/bottom-sheet-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { copyText } from 'app/platform/sharing/clipboard'
import { type ColorKey, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { wait } from 'app/utils/wait'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SharePermissions } from './share-permissions'
import { useShareLink } from './use-share-link'

interface ShareButtonsProps {
  shareObject: ShareObject
  permissions: SharePermissions
}

export const ShareButtons = ({ shareObject, permissions: { share_to, copy_link, post, dm } }: ShareButtonsProps) => {
  const { bottomSheetStore, mediaStore, navigationStore } = useStores()
  const [isCopied, setIsCopied] = useState(false)
  const url = useShareLink(shareObject, share_to || copy_link)

  const shareTo = async () => {
    await wait(200)
    openNativeShareSheetForUrl({ url }, navigationStore.environment.api)
  }
  const copy = async () => {
    if (url && (await copyText(url))) setIsCopied(true)
  }
  const writePost = () => {
    bottomSheetStore.closeSheet(SHARE_OBJECT_BOTTOMSHEET)
    mediaStore.clearShareObject()
    goToCreatePostScreen(undefined, { shareObject })
  }
  return (
    <View style={[styles.row, !dm && styles.centred]}>
      {share_to ? (
        <ShareButton
          icon="share"
          iconSize={17}
          color="white"
          background={palette.tolvaBlue}
          tx="mediaActionMenu.shareTo"
          isWaiting={!url}
          onPress={() => void shareTo()}
        />
      ) : null}
      {copy_link ? (
        <ShareButton
          icon={isCopied ? 'checkLine' : 'link'}
          iconSize={isCopied ? 22 : 25}
          color={isCopied ? 'onlineGreen' : 'tolvaBlue'}
          tx={isCopied ? 'mediaActionMenu.linkCopied' : 'mediaActionMenu.copyLink'}
          isWaiting={!url}
          onPress={() => void copy()}
        />
      ) : null}
      {post ? <ShareButton icon="editPencil" iconSize={25} tx="common.post" onPress={writePost} /> : null}
    </View>
  )
}

interface ShareButtonProps {
  icon: IconKey
  iconSize: number
  color?: ColorKey
  background?: string
  tx: TxKey
  isWaiting?: boolean
  onPress: () => void
}

const ShareButton = ({
  icon,
  iconSize,
  color = 'tolvaBlue',
  background = palette.passiveGrey,
  tx,
  isWaiting = false,
  onPress,
}: ShareButtonProps) => (
  <PressableOpacity onPress={onPress} disabled={isWaiting} style={styles.button}>
    <View style={[styles.square, { backgroundColor: background }]}>
      {isWaiting ? <Loader size={15} color={palette[color]} /> : <Icon icon={icon} size={iconSize} color={color} />}
    </View>
    <Text tx={tx} fontPreset="TINY_BOOK" textAlign="center" />
  </PressableOpacity>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(12), padding: moderateScale(16) },
  centred: { justifyContent: 'center' },
  button: { alignItems: 'center', gap: moderateScale(6), minWidth: moderateScale(64) },
  square: {
    width: moderateScale(50),
    height: moderateScale(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
  },
})
