import type { Result } from 'app/api/result'
import type { TxKey } from 'app/i18n/translate'
import type { Stale } from 'app/models/helpers/call-api'
import { useStores } from 'app/models/root-store/root-store-context'
import { useRef, useState } from 'react'

interface Verdict {
  isValid: boolean
  tx?: TxKey
}

function judge(result: Result | Stale | undefined): Verdict {
  if (result?.kind === 'ok') return { isValid: true, tx: 'eventTeamCreation.teamNameSuccess' }
  if (result?.kind === 'conflict') return { isValid: false, tx: 'eventTeamCreation.nameErrorConflict' }
  const isRude = result?.kind === 'bad-request' && result.code === 'NAME_INNAPPROPRIATE'
  return { isValid: false, tx: isRude ? 'eventTeamCreation.nameErrorInappropriate' : 'common.somethingWentWrong' }
}

/** A name for a team, checked on each change. The last verdict stays until the next one comes. */
export function useNameCheck(eventId: string) {
  const { eventStore } = useStores()
  const [name, setName] = useState('')
  const [verdict, setVerdict] = useState<Verdict>({ isValid: false })
  const typed = useRef('')

  const changeName = async (text: string) => {
    typed.current = text
    setName(text)
    if (!text) return setVerdict({ isValid: false })
    if (!eventStore.getEvent(eventId)) await eventStore.fetchEvent(eventId)
    const result = await eventStore.getEvent(eventId)?.checkEventTeamName(text)
    // Responses may arrive out of order.
    if (text === typed.current && result?.kind !== 'stale') setVerdict(judge(result))
  }
  return { name, changeName, ...verdict }
}
