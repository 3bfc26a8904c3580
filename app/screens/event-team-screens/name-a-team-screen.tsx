import { LONGEST } from 'app/api/records/limits'
import { Screen } from 'app/components/screen'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Button } from 'app/design-system/components/atoms/button'
import { Headline } from 'app/design-system/components/atoms/headline'
import { Text } from 'app/design-system/components/atoms/text'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { TextField } from 'app/design-system/components/molecules/text-field'
import { generalErrorAlert } from 'app/dialogs/alerts'
import { useTask } from 'app/dialogs/use-task'
import { goToInviteTeamScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { focusKeyboard } from 'app/platform/inputs/focus-keyboard'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { getStyleForFontPreset } from 'app/theme/typography'
import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, type TextInput } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useNameCheck } from './use-name-check'

/** Names a new team, or renames the given one. */
export function NameATeamScreen({ route, navigation }: ScreenProps<'nameATeamScreen'>) {
  const { eventId, teamId, ...road } = route.params
  const { eventStore } = useStores()
  const { bottom } = useSafeAreaInsets()
  const { name, changeName, isValid, tx } = useNameCheck(eventId)
  const { isBusy: isSaving, run } = useTask()
  const field = useRef<TextInput>(null)

  useEffect(() => void eventStore.fetchEvent(eventId), [eventId, eventStore])
  useEffect(() => {
    const timer = focusKeyboard(field)
    return () => clearTimeout(timer)
  }, [])

  const rename = async (id: string) => {
    const event = eventStore.getEvent(eventId)
    const team = event?.getTeamById(id)
    if (!team) {
      generalErrorAlert()
      return void event?.fetchCurrentTeam()
    }
    const isRenamed = await run(() => team.updateEventTeamName(name))
    if (isRenamed && navigation.isFocused()) navigation.goBack()
  }
  const goOn = () => (teamId ? void rename(teamId) : goToInviteTeamScreen(null, { eventId, teamName: name, ...road }))

  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.white}>
      <NavigationBar leftPreset="back_button" backgroundColor="white" />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Headline>
          <Text
            tx={teamId ? 'eventTeamCreation.updateTeamName' : 'eventTeamCreation.nameYourTeam'}
            fontPreset="HEADING_MEDIUM"
            textAlign="center"
          />
        </Headline>
        <Text
          tx={teamId ? 'eventTeamCreation.enterNewName' : 'eventTeamCreation.createATeamName'}
          fontPreset="SUBBODY_BOOK"
          color="grey"
          textAlign="center"
          style={styles.subtitle}
        />
        <TextField
          inputRef={field}
          value={name}
          maxLength={LONGEST.teamName}
          onChangeText={(text) => void changeName(text)}
          placeholderTx="eventTeamCreation.placeholder"
          autoCorrect={false}
          returnKeyType="done"
          onSubmitEditing={() => isValid && !isSaving && goOn()}
          style={getStyleForFontPreset('BODY_BOOK')}
          containerStyle={styles.field}
        />
        {tx ? (
          <Announcement>
            <Text tx={tx} fontPreset="TINY_MEDIUM" color={isValid ? 'onlineGreen' : 'alertRed'} />
          </Announcement>
        ) : null}
      </ScrollView>
      <Button
        tx={teamId ? 'common.done' : 'eventTeamCreation.nextLowerCase'}
        preset="round_small"
        theme="primary"
        disabled={!isValid}
        loading={isSaving}
        onPress={goOn}
        style={[styles.button, { marginBottom: bottom + moderateScale(20) }]}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  content: { padding: moderateScale(20) },
  subtitle: { marginTop: moderateScale(8), marginBottom: moderateScale(30) },
  field: { width: '100%', marginBottom: moderateScale(8) },
  button: { alignSelf: 'center', marginTop: moderateScale(10) },
})
