import { showGeneralAlert } from 'app/dialogs/alerts'
import { useTask } from 'app/dialogs/use-task'
import { translate } from 'app/i18n/translate'
import type { GameVerification } from 'app/models/game-store/game'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { useTimer } from 'app/utils/use-timer'
import { useState } from 'react'

const ERROR_STAYS = 3000

type Question = GameVerification['questions'][number]

/** The name in the game, and the answers that the platform or the game's statistics need. */
export function useGameForm(navigation: ScreenProps<'gameVerificationScreen'>['navigation']) {
  const { gameStore } = useStores()
  // Kept: reloading the games while the answer is saved must not change the questions.
  const [verification] = useState(gameStore.currentGameVerification)
  const { game, platform } = verification ?? { game: undefined, platform: undefined }
  const questions = verification?.questions ?? []
  /** Already known from the platform's sign-on. */
  const [provenAccount] = useState(verification?.gamerTag ?? '')
  const [gamerTag, setGamerTag] = useState(provenAccount)
  const [given, setGiven] = useState<Record<string, string>>({})
  const [error, setError] = useState('')
  const { isBusy: isSaving, run } = useTask()
  const flash = useTimer()

  /** Some games take the answers in place of an account. */
  const needsAccount = !game?.statsAuthUserFields.length
  const needsName = needsAccount && !provenAccount
  const answerOf = ({ storageKey, options }: Question) => given[storageKey] ?? options[0] ?? ''
  const isReady = Boolean(gamerTag || !needsName) && questions.every(answerOf)

  const flashError = (text: string) => {
    setError(text)
    flash.start(() => setError(''), ERROR_STAYS)
  }
  const link = async () => {
    if (!isReady) return
    if (!game || (needsAccount && !platform)) return flashError(translate('gameVerificationScreen.unknownError'))
    const isLinked = await run(
      () => {
        gameStore.setCurrentGameVerification({
          game: game.id,
          platform: platform?.id,
          gamerTag,
          additonalAnswers: Object.fromEntries(questions.map((question) => [question.storageKey, answerOf(question)])),
        })
        return gameStore.saveGameVerification()
      },
      (result) => {
        const message = ('message' in result && result.message) || translate('gameVerificationScreen.unknownError')
        if (navigation.isFocused()) flashError(message)
        else showGeneralAlert({ titleText: message }) // the form was left meanwhile
      },
    )
    if (isLinked) navigation.goBack()
  }

  return {
    game,
    platform,
    needsName,
    questions,
    answerOf,
    gamerTag,
    error,
    isReady,
    isSaving,
    setGamerTag,
    answer: (key: string, value: string) => setGiven((answers) => ({ ...answers, [key]: value })),
    link,
  }
}
