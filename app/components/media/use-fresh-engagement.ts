import { useFocusEffect } from '@react-navigation/native'
import type { EngagementData } from 'app/models/records/engagement-data'
import { isAlive } from 'mobx-state-tree'
import { useCallback } from 'react'

/** Rows that are scrolled past sooner don't send a request. */
const DELAY = 1000

/** Loads the counts again each time the screen gains focus. */
export const useFreshEngagement = (engagementData: EngagementData) =>
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => isAlive(engagementData) && void engagementData.fetchEngagementData(), DELAY)
      return () => clearTimeout(timer)
    }, [engagementData]),
  )
