import { Icon } from 'app/components/legacy/icon'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { pickRoundPicture } from 'app/services/image-picker'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

interface GroupPictureProps {
  photo?: string | null
  name?: string
  disabled: boolean
  onPicked: (path: string) => void
}

const SIZE = 110

export const GroupPicture = ({ photo, name, disabled, onPicked }: GroupPictureProps) => (
  <PressableOpacity disabled={disabled} onPress={() => void pickRoundPicture(onPicked)} style={styles.picture}>
    {photo ? (
      <UserAvatar size={SIZE} source={photo} username={name} borderColor={palette.lightGrey} />
    ) : (
      <Icon icon="cameraInCircle" size={moderateScale(SIZE)} />
    )}
    {disabled ? null : <Text tx="groupDetailsScreen.changePhoto" fontPreset="BODY_BOOK" color="tolvaBlue" />}
  </PressableOpacity>
)

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', alignItems: 'center', gap: moderateScale(12), padding: moderateScale(20) },
})
