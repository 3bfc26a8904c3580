import { type Birthday, BirthdayFields } from 'app/components/birthday-fields'
import { Text } from 'app/components/legacy/text'
import { Headline } from 'app/design-system/components/atoms/headline'
import { useTask } from 'app/dialogs/use-task'
import { push } from 'app/go-to/steps'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { useState } from 'react'
import { SignupPage } from './signup-page'

export function SignupBirthdayScreen({ navigation }: ScreenProps<'signupBirthdayScreen'>) {
  const { userStore } = useStores()
  const [birthday, setBirthday] = useState<Birthday>()
  const { isBusy, run } = useTask()

  const nextPressed = async () => {
    if (!birthday) return
    const { year, month, day } = birthday
    const date = new Date(Date.UTC(year, month - 1, day))
    userStore.setBirthday(date)
    // Awaited: a late response would overwrite the phone number that is entered next.
    const isSaved = await run(() => userStore.updateUserProfile(undefined, undefined, undefined, date.getTime()))
    if (isSaved && navigation.isFocused()) push(navigation, 'validatePhoneNumberScreen')
  }
  return (
    <SignupPage
      onBack={navigation.goBack}
      rightTx="common.next"
      buttonTx="common.continue"
      onRightPress={nextPressed}
      onPress={nextPressed}
      isDisabled={!birthday}
      isBusy={isBusy}
    >
      <Headline>
        <Text preset="header" tx="signupBirthdayScreen.whensYourBirthday" align="center" />
      </Headline>
      <BirthdayFields onChange={setBirthday} />
    </SignupPage>
  )
}
