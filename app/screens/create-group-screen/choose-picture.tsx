import { Icon } from 'app/components/legacy/icon'
import { Text } from 'app/components/legacy/text'
import { NextButton, StepFrame } from 'app/components/steps'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { translate } from 'app/i18n/translate'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

interface ChoosePictureProps {
  name: string
  /** Undefined until chosen; empty when skipped. */
  picture?: string
  onChoose: () => void
  onConfirm: () => void
}

const SIZE = 90

/** Asks for a picture. Once one is chosen or skipped, it previews the new group. */
export function ChoosePicture({ name, picture, onChoose, onConfirm }: ChoosePictureProps) {
  const isChosen = picture !== undefined
  return (
    <StepFrame
      {...(isChosen ? { title: name } : { titleTx: 'createGroupScreen.groupImageHeader' })}
      textTx={isChosen ? 'createGroupScreen.welcomeToTolva' : 'createGroupScreen.groupImageSubheader'}
      picture={
        <PressableOpacity
          onPress={onChoose}
          accessibilityLabel={translate('createGroupScreen.groupImageHeader')}
          style={styles.picture}
        >
          {isChosen ? (
            <UserAvatar size={SIZE} source={picture} username={name} />
          ) : (
            <Icon icon="cameraInCircle" size={moderateScale(SIZE)} />
          )}
        </PressableOpacity>
      }
      footer={
        isChosen ? (
          <NextButton tx="common.confirm" onPress={onConfirm} />
        ) : (
          <NextButton tx="createGroupScreen.addPhoto" onPress={onChoose} />
        )
      }
    >
      {isChosen ? <Text preset="secondary" tx="createGroupScreen.confirmGroup" align="center" /> : null}
    </StepFrame>
  )
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center', marginBottom: moderateScale(16) } })
