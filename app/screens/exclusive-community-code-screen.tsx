import { CodeField } from 'app/components/code-field'
import { Header } from 'app/components/header'
import { Screen } from 'app/components/screen'
import { Text } from 'app/components/text'
import { tolvaSupportUrl } from 'app/config/links'
import { Image } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToJoinCommunity } from 'app/navigators/go-to'
import type { ScreenProps } from 'app/navigators/routes'
import { spacing, themePalette } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { getErrorMessage } from 'app/utils/error-message'
import { focusKeyboard } from 'app/utils/focus-keyboard'
import { openLink } from 'app/utils/open-link'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, type TextInput, View } from 'react-native'
import { nextButton } from './shared-assets'

const LENGTH = 6

/** Asks for the code that opens a private community. */
export function ExclusiveCommunityCodeScreen({ route, navigation }: ScreenProps<'exclusiveCommunityCode'>) {
  const { communityId } = route.params
  const { communityStore } = useStores()
  const field = useRef<TextInput>(null)
  const [code, setCode] = useState('')
  const [error, setError] = useState('')
  const [isSubmitting, setIsSubmitting] = useState(false)
  const isDisabled = code.length !== LENGTH || isSubmitting

  useEffect(() => {
    const timer = focusKeyboard(field)
    return () => clearTimeout(timer)
  }, [])

  const submit = async () => {
    setIsSubmitting(true)
    const result = await communityStore.submitCommunityCode(communityId, code)
    setIsSubmitting(false)
    if (result.kind === 'stale' || !navigation.isFocused()) return
    if (result.kind !== 'ok') return setError(getErrorMessage(result))
    navigation.goBack()
    goToJoinCommunity(null, { ...route.params, code })
  }
  return (
    <Screen>
      <Header leftIcon="back" onLeftPress={navigation.goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Text preset="title" tx="exclusiveCommunityCode.title" size={24} accessibilityRole="header" />
        <Text preset="text" tx="exclusiveCommunityCode.description" size={15} align="center" />
        <CodeField
          forwardRef={field}
          value={code}
          setValue={(typed) => {
            setCode(typed)
            setError('')
          }}
          cellCount={LENGTH}
          keyboardType="default"
          accessibilityLabel={translate('exclusiveCommunityCode.description')}
        />
        {error ? (
          <Text preset="text" text={error} size={13} color={themePalette.errorRed} accessibilityRole="alert" />
        ) : null}
        <View style={styles.help}>
          <Text preset="text" tx="exclusiveCommunityCode.codeNotWorking" size={12} color={palette.grey} />
          <PressableOpacity
            accessibilityRole="link"
            hitSlop={12}
            onPress={() => void openLink({ url: tolvaSupportUrl })}
          >
            <Text preset="text" tx="exclusiveCommunityCode.contactSupport" size={12} color={palette.lightBlue} />
          </PressableOpacity>
        </View>
      </ScrollView>
      <PressableOpacity
        disabled={isDisabled}
        onPress={() => void submit()}
        accessibilityLabel={translate('common.next')}
        style={[styles.next, isDisabled && styles.disabled]}
      >
        <Image source={nextButton} style={styles.arrow} />
      </PressableOpacity>
    </Screen>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spacing[4], padding: spacing[6], paddingTop: spacing[4], paddingBottom: 96 },
  help: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing[1] },
  next: { position: 'absolute', right: spacing[3], bottom: 16 },
  disabled: { opacity: 0.5 },
  arrow: { width: 64, height: 64 },
})
