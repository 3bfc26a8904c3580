import { Screen } from 'app/components/screen'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { LabelRow, RadioRow, SpacerRow } from 'app/design-system/components/molecules/rows'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { useState } from 'react'

const choices = [
  { value: 0, titleTx: 'common.everyone' },
  { value: 1, titleTx: 'common.noOne' },
] as const

/** Whether a post can be commented on. Going back keeps the choice, too. */
export const CreatePostAllowCommentsScreen = ({ navigation, route }: ScreenProps<'createPostAllowCommentsScreen'>) => {
  const [isDisabled, setIsDisabled] = useState(Number(route.params?.commenting_disabled ?? 0))
  const finish = () =>
    navigation.navigate('createPostScreen', { commenting_disabled: isDisabled }, { pop: true, merge: true })
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.navBG}>
      <NavigationBar
        backgroundColor="white"
        leftPreset="back_button"
        onLeftPress={finish}
        titleTx="createPostScreen.allowComments"
        rightTx="common.done"
        rightTextColor={palette.tolvaBlue}
        onRightPress={finish}
      />
      <SpacerRow />
      <RadioRow
        sections={choices}
        selectedValue={isDisabled}
        onChange={setIsDisabled}
        selectedIconStyle={{ tintColor: palette.onlineGreen }}
      />
      <SpacerRow />
      <LabelRow tx="createPostScreen.allowCommentsFooter" />
    </Screen>
  )
}
