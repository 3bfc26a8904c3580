import { Screen } from 'app/components/screen'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { LabelRow, RadioRow, SpacerRow } from 'app/design-system/components/molecules/rows'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { useState } from 'react'
import { tellPost } from './tell-post'

const choices = [
  { value: 0, titleTx: 'common.everyone' },
  { value: 1, titleTx: 'common.noOne' },
] as const

/** Whether a post can be commented on. Going back keeps the choice, too. */
export const CreatePostAllowCommentsScreen = ({ navigation, route }: ScreenProps<'createPostAllowCommentsScreen'>) => {
  const [isDisabled, setIsDisabled] = useState(Number(route.params?.commenting_disabled ?? 0))
  const choose = (commenting_disabled: number) => {
    setIsDisabled(commenting_disabled)
    tellPost(navigation, { commenting_disabled })
  }
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.navBG}>
      <NavigationBar
        backgroundColor="white"
        leftPreset="back_button"
        onLeftPress={navigation.goBack}
        titleTx="createPostScreen.allowComments"
        rightTx="common.done"
        rightTextColor={palette.tolvaBlue}
        onRightPress={navigation.goBack}
      />
      <SpacerRow />
      <RadioRow
        sections={choices}
        selectedValue={isDisabled}
        onChange={choose}
        selectedIconStyle={{ tintColor: palette.onlineGreen }}
      />
      <SpacerRow />
      <LabelRow tx="createPostScreen.allowCommentsFooter" />
    </Screen>
  )
}
