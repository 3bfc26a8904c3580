import type { Result } from 'app/api/result'
import { formatEventTime } from 'app/dates/event-times'
import { showGeneralAlert } from 'app/dialogs/alerts'
import type { TxKey } from 'app/i18n/translate'
import type { Stale } from 'app/models/helpers/call-api'
import { useState } from 'react'

export interface ChoiceOption {
  id: string
  name: string
  img_url?: string | null
  isSelected: boolean
}

interface ChoiceWords {
  changeTitleTx: TxKey
  changeMessageTx: TxKey
  changeTx: TxKey
  finalTitleTx: TxKey
  finalMessageTx: TxKey
  /** The placeholder for the option's name in `finalMessageTx`. */
  nameKey: string
}

interface ChoiceProps {
  event?: { hasStarted: boolean; start_timestamp: Date | null }
  options: readonly ChoiceOption[]
  words: ChoiceWords
  /** Sends the choice and shows the result. */
  choose: (id: string) => Promise<Result | Stale | undefined>
}

/** A choice that can be changed until the event starts. Users who have none by then can still choose, once. */
export function useChoice({ event, options, words, choose }: ChoiceProps) {
  /** The option whose choice is being sent. */
  const [pendingId, setPendingId] = useState('')
  const selected = options.find(({ isSelected }) => isSelected)
  const hasStarted = event?.hasStarted ?? false

  const send = async (id: string) => {
    setPendingId(id)
    await choose(id)
    setPendingId('')
  }
  const select = (option: ChoiceOption) => {
    if (pendingId || option.id === selected?.id) return
    const choice = { style: 'default', onPress: () => void send(option.id) } as const
    const cancel = { tx: 'common.cancel', style: 'cancel' } as const
    if (selected)
      showGeneralAlert({
        titleTx: words.changeTitleTx,
        messageTx: words.changeMessageTx,
        messageTxOptions: { date: formatEventTime(event?.start_timestamp, 'start') },
        buttons: [{ tx: words.changeTx, ...choice }, cancel],
      })
    else if (hasStarted)
      showGeneralAlert({
        titleTx: words.finalTitleTx,
        messageTx: words.finalMessageTx,
        messageTxOptions: { [words.nameKey]: option.name },
        buttons: [{ tx: 'common.select', ...choice }, cancel],
      })
    else void send(option.id)
  }
  return { selected, select, pendingId, isLocked: hasStarted && Boolean(selected) }
}

export type Choice = ReturnType<typeof useChoice>
