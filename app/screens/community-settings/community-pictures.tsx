import { Image } from 'app/design-system/components/atoms/image'
import { Loader } from 'app/design-system/components/atoms/loader'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { useTask } from 'app/dialogs/use-task'
import type { TxKey } from 'app/i18n/translate'
import type { Community } from 'app/models/community-store/community'
import { useStores } from 'app/models/root-store/root-store-context'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { showImagePicker } from 'app/services/image-picker'
import { circle } from 'app/theme/circle'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { type ImageStyle, StyleSheet, View } from 'react-native'

/** Photo and banner. A new one is saved as soon as it is picked. */
export const CommunityPictures = observer(({ community }: { community: Community }) => {
  const { width } = usePageColumn()
  return (
    <View style={styles.row}>
      <Picture
        tx="communitySettings.editPhoto"
        community={community}
        field="image"
        url={community.img_url}
        crop={{ width: 500, height: 500, cropperCircleOverlay: true }}
        style={styles.photo}
      />
      <Picture
        tx="communitySettings.editBanner"
        community={community}
        field="bannerImage"
        url={community.banner_img_url}
        crop={{ width: 1125, height: 375 }}
        style={{ ...styles.banner, width: width * 0.6 }}
      />
    </View>
  )
})

interface PictureProps {
  tx: TxKey
  community: Community
  field: 'image' | 'bannerImage'
  url: string | null
  crop: { width: number; height: number; cropperCircleOverlay?: boolean }
  /** A single object, not an array: `Image` requests the picture at its width. */
  style: ImageStyle
}

const Picture = observer(({ tx, community, field, url, crop, style }: PictureProps) => {
  const { communitySettingsStore } = useStores()
  const { run, isBusy } = useTask()
  const [picked, setPicked] = useState<string>()

  const choose = async () => {
    // Rejects if cancelled.
    const picture = await showImagePicker({ mediaType: 'photo', cropping: true, ...crop }).catch(() => null)
    if (!picture) return
    setPicked(picture.path)
    await run(() => communitySettingsStore.updateCommunity({ community_id: community.id, [field]: picture.path }))
    setPicked(undefined)
  }
  return (
    <PressableOpacity onPress={choose} disabled={isBusy} accessibilityRole="button" style={styles.picture}>
      <View>
        <Image source={{ uri: picked ?? url ?? '' }} resizeMode="cover" style={style} />
        {isBusy ? <Loader size={24} containerStyle={StyleSheet.absoluteFill} /> : null}
      </View>
      <Text tx={tx} fontPreset="SUBBODY_BOOK" color="tolvaBlue" />
    </PressableOpacity>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: moderateScale(16),
    backgroundColor: palette.white,
  },
  picture: { alignItems: 'center', gap: moderateScale(8) },
  photo: { ...circle(90), backgroundColor: palette.passiveGrey },
  banner: { height: 90, borderRadius: 8, backgroundColor: palette.passiveGrey },
})
