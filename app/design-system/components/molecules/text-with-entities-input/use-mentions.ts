import type { TextWithEntities } from 'app/models/records/text-with-entities'
import { fieldOfList, pressListKey } from 'app/platform/inputs/combobox'
import { use, useEffect, useState } from 'react'
import type { TextInputKeyPressEvent } from 'react-native'
import { insertMention } from './edit'
import { MentionsContext } from './mentions'

/** The mentions list of one field. Other fields may be mounted on covered pages, and ignore what is selected in it. */
export const useMentions = (value: TextWithEntities, getCaret: () => number, onInsert: (caret: number) => void) => {
  const { mentions, MentionsView } = use(MentionsContext) ?? {}
  const [opened, setOpened] = useState(false)
  const chosen = opened ? mentions?.selectedResult : null

  const close = () => {
    setOpened(false)
    mentions?.hideMentionsView()
  }
  const look = (query: string) => {
    setOpened(true)
    mentions?.showMentionsView()
    mentions?.search(query)
  }

  useEffect(() => {
    if (!chosen || !value.text) return
    onInsert(insertMention(value, getCaret(), { id: chosen.id, username: chosen.username ?? '' }))
    close()
  }, [chosen])

  useEffect(() => () => mentions?.hideMentionsView(), [mentions])

  const open = opened && mentions?.mentionsViewVisible ? mentions : undefined
  return {
    look,
    close,
    MentionsView: open && MentionsView,
    field: open && fieldOfList(open.activeIndex),
    /** Returns whether the list handled the key. */
    press: (event: TextInputKeyPressEvent) =>
      open ? pressListKey(event, { move: open.moveActive, take: open.selectActive, close }) : false,
  }
}
