import { isUnanswered } from 'app/api/result'
import { Loader } from 'app/components/legacy/loader'
import { Overlay } from 'app/components/overlay'
import { Screen } from 'app/components/screen'
import { StepFrames } from 'app/components/steps'
import { showFailure } from 'app/dialogs/show-failure'
import { useTask } from 'app/dialogs/use-task'
import { goToGroupScreen, goToInviteGroupMembersScreen, waitForNavAnim } from 'app/go-to'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { randomId } from 'app/platform/random-id'
import { pickRoundPicture } from 'app/services/image-picker'
import { themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ChoosePicture } from './choose-picture'
import { NameGroup } from './name-group'

/** Two steps to a new group: its name, and a picture or none. */
export const CreateGroupScreen = observer(function CreateGroupScreen({ navigation }: ScreenProps<'createGroupScreen'>) {
  const { friendsStore, groupStore } = useStores()
  const [step, setStep] = useState<'NAME' | 'PICTURE'>('NAME')
  const [typed, setTyped] = useState('')
  const [errorTx, setErrorTx] = useState<TxKey>()
  /** Undefined until chosen; empty when skipped. */
  const [picture, setPicture] = useState<string>()
  /** Idempotency key, by which the server recognises the group on a retry. */
  const [key] = useState(randomId)
  /** The name sent by an attempt without a response: the new group itself may already have taken it. */
  const [triedName, setTriedName] = useState<string>()
  const checking = useTask()
  const creating = useTask()
  const name = typed.trim()

  const checkName = async () => {
    const isFree = await checking.run(
      async () => (name === triedName ? { kind: 'ok' } : groupStore.checkGroupName(name)),
      (result) => {
        if (isUnanswered(result)) showFailure(result)
        else if (result.kind === 'bad-request') setErrorTx('createGroupScreen.inappropriateGroupName')
        else setErrorTx('createGroupScreen.nameTakenError')
      },
    )
    if (!isFree) return
    hideKeyboard()
    setStep('PICTURE')
  }
  const choose = () => void pickRoundPicture(setPicture)
  const create = () =>
    creating.run(async () => {
      const result = await groupStore.createGroup(name, false, picture, key, triedName !== undefined)
      if (result.kind === 'ok') open(result.group.id)
      else if (isUnanswered(result)) setTriedName(name)
      return result
    })
  const open = (groupId: string) => {
    const isOnTop = navigation.isFocused()
    navigation.goBack()
    if (!isOnTop) return
    waitForNavAnim(() => {
      goToGroupScreen(null, { groupId })
      if (friendsStore.hasFriends)
        waitForNavAnim(() => goToInviteGroupMembersScreen(null, { groupID: groupId, isNewGroup: true }))
    })
  }

  const next = { tx: 'common.next', onPress: () => void checkName(), disabled: !name || checking.isBusy } as const
  const skip = { tx: 'common.skip', onPress: () => setPicture('') } as const
  const edit = { tx: 'common.edit', onPress: choose } as const
  return (
    <Screen statusBarColor="white" disableKeyboardAvoidBehavior keyboardDismissOnTapOutside>
      <StepFrames
        step={step}
        onBack={step === 'NAME' ? navigation.goBack : () => setStep('NAME')}
        action={step === 'NAME' ? next : picture === undefined ? skip : edit}
        frames={{
          NAME: (
            <NameGroup
              value={typed}
              onChange={(text) => {
                setTyped(text)
                setErrorTx(undefined)
              }}
              errorTx={errorTx}
              isBusy={checking.isBusy}
              onNext={() => void checkName()}
            />
          ),
          PICTURE: <ChoosePicture name={name} picture={picture} onChoose={choose} onConfirm={() => void create()} />,
        }}
      />
      <Overlay isVisible={creating.isBusy} style={{ justifyContent: 'center' }}>
        <Loader color={themePalette.white} />
      </Overlay>
    </Screen>
  )
})
