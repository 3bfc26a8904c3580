import { isUnanswered } from 'app/api/result'
import { useStores } from 'app/models/root-store/root-store-context'
import { retryWithBackoff } from 'app/utils/retry-with-backoff'
import { useEffect } from 'react'

/** Whether the user is old enough for the community, once it is known, and anew after each check of their age. */
export function useAgeStatus(communityId: string) {
  const { ageVerificationStore, communityStore } = useStores()
  const isKnown = communityStore.communities.has(communityId)
  const { status } = ageVerificationStore

  useEffect(() => {
    if (!isKnown) return
    let isNeeded = true
    const ask = async () => {
      const result = isNeeded && (await communityStore.communities.get(communityId)?.fetchAgeVerificationStatus())
      return !result || !isUnanswered(result)
    }
    const start = async () => {
      if (!(await ask())) await retryWithBackoff(ask) // without an answer nobody can join
    }
    void start()
    return () => {
      isNeeded = false
    }
  }, [communityStore, communityId, isKnown, status])
}
