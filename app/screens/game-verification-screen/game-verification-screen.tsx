import { Button } from 'app/components/legacy/button'
import { Header } from 'app/components/legacy/header'
import { Text } from 'app/components/legacy/text'
import { TextField } from 'app/components/legacy/text-field'
import { Screen } from 'app/components/screen'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Headline } from 'app/design-system/components/atoms/headline'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QuestionField } from './question-field'
import { useGameForm } from './use-game-form'

/** Connects a game account by the player's name. */
export const GameVerificationScreen = observer(function GameVerificationScreen({
  navigation,
}: ScreenProps<'gameVerificationScreen'>) {
  const { gameStore } = useStores()
  const { bottom } = useSafeAreaInsets()
  const form = useGameForm(navigation)
  const { game, platform, needsName, questions } = form
  const nameTerm = platform?.gamer_tag_name ?? ''

  const cancel = () => {
    gameStore.clearCurrentGameVerification()
    navigation.goBack()
  }
  return (
    <Screen backgroundColor={palette.white}>
      <Header leftIcon="back" onLeftPress={cancel} />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Headline>
          <Text preset="header" tx="gameVerificationScreen.linkYourAccount" />
        </Headline>
        <Text
          preset="secondary"
          tx={needsName ? 'gameVerificationScreen.linkAccountByName' : 'gameVerificationScreen.linkGameAccount'}
          txOptions={{ game: game?.name ?? '', nameTerm }}
        />
        {needsName ? (
          <View style={styles.question}>
            <Text preset="secondary" tx="gameVerificationScreen.username" />
            <TextField
              preset="round"
              value={form.gamerTag}
              onChangeText={form.setGamerTag}
              placeholder={nameTerm}
              autoCorrect={false}
              autoCapitalize="none"
              returnKeyType={questions.length ? 'next' : 'done'}
              onSubmitEditing={() => questions.length || void form.link()}
            />
          </View>
        ) : null}
        {questions.map((question) => (
          <QuestionField
            key={question.storageKey}
            {...question}
            answer={form.answerOf(question)}
            onChange={(answer) => form.answer(question.storageKey, answer)}
          />
        ))}
        {form.error ? (
          <Announcement role="alert">
            <Text preset="error" text={form.error} align="center" />
          </Announcement>
        ) : null}
      </ScrollView>
      <Button
        tx="gameVerificationScreen.linkAccount"
        disabled={!form.isReady || form.isSaving}
        loading={form.isSaving}
        onPress={() => void form.link()}
        style={[styles.button, { marginBottom: bottom + moderateScale(16) }]}
      />
    </Screen>
  )
})

const styles = StyleSheet.create({
  question: { gap: moderateScale(6) },
  content: { gap: moderateScale(20), paddingHorizontal: moderateScale(28), paddingVertical: moderateScale(16) },
  button: { marginHorizontal: moderateScale(28) },
})
