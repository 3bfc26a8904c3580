import { isUnanswered } from 'app/api/result'
import { useStores } from 'app/models/root-store/root-store-context'
import { useEvent } from 'app/utils/use-event'
import { useRetry } from 'app/utils/use-retry'
import { useEffect, useRef } from 'react'

/** Whether the user is old enough for the community, once it is known, and anew after each check of their age. */
export function useAgeStatus(communityId: string) {
  const { ageVerificationStore, communityStore } = useStores()
  const isKnown = communityStore.communities.has(communityId)
  const { status } = ageVerificationStore

  const isAnswered = useRef(false)
  const ask = useEvent(async () => {
    const result = await communityStore.communities.get(communityId)?.fetchAgeVerificationStatus()
    isAnswered.current = !result || !isUnanswered(result)
  })
  const retry = useRetry(ask, () => isAnswered.current)

  useEffect(() => {
    if (isKnown) void ask().then(retry) // without an answer nobody can join
  }, [isKnown, status, ask, retry])
}
