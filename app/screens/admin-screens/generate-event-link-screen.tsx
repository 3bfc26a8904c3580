import { Screen } from 'app/components/screen'
import { Button } from 'app/design-system/components/atoms/button'
import { GeneralInput } from 'app/design-system/components/molecules/inputs'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { useTask } from 'app/dialogs/use-task'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { copyText } from 'app/platform/sharing/clipboard'
import { moderateScale } from 'app/theme/scale'
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

/** Copies the link to an event. It contains only the id: name and picture are ignored. */
export function GenerateEventLinkScreen(_: ScreenProps<'generateEventLinkScreen'>) {
  const { navigationStore } = useStores()
  const [id, setId] = useState('')
  const [name, setName] = useState('')
  const [imageUrl, setImageUrl] = useState('')
  const { isBusy, run } = useTask()

  const generate = () =>
    run(
      async () => {
        const link = await navigationStore.getEventDynamicLink(id)
        if (link) await copyText(link)
        return { kind: link ? 'ok' : 'no-link' }
      },
      () => showGeneralAlert({ titleTx: 'alerts.dynamicLinkError' }),
    )
  return (
    <Screen>
      <NavigationBar leftPreset="back_button" titleTx="settings.generateEventLink" />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <GeneralInput
          placeholderText="Event ID"
          value={id}
          onChangeText={setId}
          autoCapitalize="none"
          autoCorrect={false}
        />
        <GeneralInput placeholderText="Event Name" value={name} onChangeText={setName} />
        <GeneralInput placeholderText="Event Image URL" value={imageUrl} onChangeText={setImageUrl} />
        <Button text="Generate" loading={isBusy} onPress={() => void generate()} style={styles.button} />
      </ScrollView>
    </Screen>
  )
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(12), padding: moderateScale(20) },
  button: { alignSelf: 'center' },
})
