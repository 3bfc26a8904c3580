import { translate } from 'app/i18n/translate'
import type { RootStore } from 'app/models/root-store/root-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { announce } from 'app/platform/accessibility/announce'
import { compareStructural, reaction } from 'mobx'
import { useEffect } from 'react'

/** Milliseconds to wait, so that users who join together are announced together, and brief dropouts not at all. */
const SETTLES = 700

/** The names of the others in the user's call; null outside any. */
function othersInCall({ voiceStore, directMessageStore, lobbyStore }: RootStore): string[] | null {
  if (!voiceStore.isInVoice) return null
  const chat = directMessageStore.getContext(voiceStore.dmContextId)
  const names = [...voiceStore.userAudioStates.keys()].map(
    (id) => chat?.users.get(id)?.username || lobbyStore.lobbyMembers.find(({ user_id }) => user_id === id)?.username,
  )
  return names.filter((name) => name !== undefined)
}

function describe(now: string[] | null, before: string[] | null = null) {
  if (!now) return translate('lobbyDetails.youLeftVoice')
  const came = now.filter((name) => !before?.includes(name))
  const left = before?.filter((name) => !now.includes(name)) ?? []
  return [
    ...(before ? [] : [translate('lobbyDetails.youAreInVoice')]),
    ...came.map((username) => translate('lobbyDetails.isInVoice', { username })),
    ...left.map((username) => translate('lobbyDetails.leftVoice', { username })),
  ].join('. ')
}

/** Tells screen readers what others see on every page: that the microphone is open, and for whom. */
export function CallNews() {
  const stores = useStores()
  useEffect(
    () =>
      reaction(
        () => othersInCall(stores),
        (now, before) => announce(describe(now, before)),
        { delay: SETTLES, equals: compareStructural },
      ),
    [stores],
  )
  return null
}
