import { CodeField } from 'app/components/code-field'
import { FieldScreen } from 'app/components/field-screen'
import { tolvaSupportUrl } from 'app/config/links'
import { goOnJoiningCommunity } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { useRef, useState } from 'react'
import type { TextInput } from 'react-native'

const LENGTH = 6

/** Asks for the code that opens a private community. */
export function ExclusiveCommunityCodeScreen({ route, navigation }: ScreenProps<'exclusiveCommunityCode'>) {
  const { communityId } = route.params
  const { communityStore } = useStores()
  const field = useRef<TextInput>(null)
  const [code, setCode] = useState('')

  const submit = async () => {
    const result = await communityStore.submitCommunityCode(communityId, code)
    if (result.kind !== 'ok' || !navigation.isFocused()) return result
    navigation.goBack()
    goOnJoiningCommunity({ ...route.params, code })
    return result
  }
  return (
    <FieldScreen
      titleTx="exclusiveCommunityCode.title"
      textTx="exclusiveCommunityCode.description"
      field={field}
      value={code}
      isComplete={code.length === LENGTH}
      submit={submit}
      help={{
        questionTx: 'exclusiveCommunityCode.codeNotWorking',
        linkTx: 'exclusiveCommunityCode.contactSupport',
        url: tolvaSupportUrl,
      }}
    >
      <CodeField
        forwardRef={field}
        value={code}
        setValue={setCode}
        cellCount={LENGTH}
        keyboardType="default"
        accessibilityLabel={translate('exclusiveCommunityCode.description')}
      />
    </FieldScreen>
  )
}
