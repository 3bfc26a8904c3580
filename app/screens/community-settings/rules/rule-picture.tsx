import { Icon } from 'app/design-system/components/atoms/icon'
import { Image } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { translate } from 'app/i18n/translate'
import { showImagePicker } from 'app/services/image-picker'
import { circle } from 'app/theme/circle'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

interface RulePictureProps {
  value: string
  onChange: (path: string) => void
}

export function RulePicture({ value, onChange }: RulePictureProps) {
  const choose = () =>
    showImagePicker({ mediaType: 'photo', cropping: true, cropperCircleOverlay: true, width: 500, height: 500 }).then(
      ({ path }) => onChange(path),
      () => {}, // cancelled, or already reported
    )
  return (
    <PressableOpacity
      onPress={choose}
      accessibilityRole="button"
      accessibilityLabel={translate(value ? 'communitySettings.editPhoto' : 'communitySettings.addPhoto')}
      style={styles.box}
    >
      {value ? (
        <Image source={{ uri: value }} resizeMode="cover" style={styles.picture} />
      ) : (
        <>
          <Icon icon="addImage" size={40} color="grey" />
          <Text tx="communitySettings.addPhoto" fontPreset="BODY_BOOK" color="tolvaBlue" />
        </>
      )}
    </PressableOpacity>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(8),
    minHeight: moderateScale(160),
    backgroundColor: palette.white,
  },
  picture: circle(120),
})
