import { isUnanswered } from 'app/api/result'
import { Button } from 'app/components/legacy/button'
import { HeaderControlButton } from 'app/components/legacy/header-control-button'
import { Text } from 'app/components/legacy/text'
import { TextField } from 'app/components/legacy/text-field'
import { Screen } from 'app/components/screen'
import { tolvaSupportUrl } from 'app/config/links'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Headline } from 'app/design-system/components/atoms/headline'
import { TextLink } from 'app/design-system/components/atoms/text-link'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { themePalette } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { getQueryParams } from 'app/utils/link-formats'
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

const readCode = (link: string) => {
  const { linkType, code } = getQueryParams(link)
  return linkType === 'connectCode' ? code : undefined
}

/** For users who can't open a game's link on this device: they paste it. */
export const ManualGameConnectScreen = ({ navigation }: ScreenProps<'manualGameConnectScreen'>) => {
  const { gameConnectStore } = useStores()
  const { bottom } = useSafeAreaInsets()
  const [link, setLink] = useState('')
  const code = readCode(link)
  const errorTx: TxKey | undefined = link && !code ? 'manualGameConnectScreen.invalidCode' : undefined

  const connect = async () => {
    if (!code) return
    hideKeyboard()
    setLink('')
    const result = await gameConnectStore.startGameConnect(code)
    if (isUnanswered(result)) setLink((newer) => newer || link) // the link may still be valid
  }
  return (
    <Screen backgroundColor={palette.white}>
      <NavigationBar
        backgroundColor="white"
        leftComponent={
          <HeaderControlButton
            type="defaultControl"
            icon="back"
            text={translate('settings.settings')}
            onPress={navigation.goBack}
          />
        }
      />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Headline>
          <Text preset="header" tx="manualGameConnectScreen.manualGameConnection" />
        </Headline>
        <Text preset="secondary" tx="manualGameConnectScreen.pasteYourCodeLink" />
        <TextField
          preset="round"
          value={link}
          onChangeText={setLink}
          placeholderTx="manualGameConnectScreen.pasteYourUrlHere"
          autoCapitalize="none"
          autoCorrect={false}
          onSubmitEditing={() => void connect()}
          style={errorTx && styles.wrong}
        />
        <Announcement role="alert">
          <Text preset="error" tx={errorTx} text=" " align="center" />
        </Announcement>
        <Button tx="common.connect" disabled={!code} onPress={() => void connect()} />
      </ScrollView>
      <TextLink
        tx="manualGameConnectScreen.stillNeedHelp"
        url={tolvaSupportUrl}
        textAlign="center"
        style={{ marginBottom: bottom + moderateScale(20) }}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(14), paddingHorizontal: moderateScale(28), paddingTop: moderateScale(16) },
  wrong: { borderWidth: 1, borderColor: themePalette.errorRed },
})
