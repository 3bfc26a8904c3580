import { isUnanswered } from 'app/api/result'
import { useStores } from 'app/models/root-store/root-store-context'
import { useRetry } from 'app/utils/use-retry'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useEffect, useRef } from 'react'

/** Fetches whether the user is old enough, once the community has loaded and again after each age check. */
export function useAgeStatus(communityId: string) {
  const { ageVerificationStore, communityStore } = useStores()
  const isKnown = communityStore.communities.has(communityId)
  const { status } = ageVerificationStore

  const isAnswered = useRef(false)
  const ask = useStableCallback(async () => {
    const result = await communityStore.communities.get(communityId)?.fetchAgeVerificationStatus()
    isAnswered.current = !result || !isUnanswered(result)
  })
  const retry = useRetry(ask, () => isAnswered.current)

  useEffect(() => {
    if (isKnown) void ask().then(retry) // without the status, nobody can join if there is a minimum age
  }, [isKnown, status, ask, retry])
}
