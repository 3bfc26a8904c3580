import { CS2_GAME_ID } from 'app/config/build-config'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { useState } from 'react'

/** Saves the codes, then connects the account. */
export function useVerification(onConnected: () => void) {
  const { gameVerificationStore } = useStores()
  const [isVerifying, setIsVerifying] = useState(false)
  const [errorTx, setErrorTx] = useState<TxKey>()

  const save = async () => {
    gameVerificationStore.currentGameAuthorization?.setGameId(CS2_GAME_ID)
    const saved = await gameVerificationStore.patchGameAuthorization()
    return saved?.kind === 'ok' ? gameVerificationStore.finishGameAuthorization() : saved
  }
  const verify = async () => {
    setErrorTx(undefined)
    setIsVerifying(true)
    const result = await save()
    setIsVerifying(false)
    if (result?.kind === 'ok') onConnected()
    else if (result?.kind === 'conflict') setErrorTx('cs2VerificationScreen.conflictErrorText')
    else if (result?.kind !== 'stale') setErrorTx('common.somethingWentWrong')
  }
  return { errorTx, isVerifying, clearError: () => setErrorTx(undefined), verify }
}
