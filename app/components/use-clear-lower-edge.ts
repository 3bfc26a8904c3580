import { useFocusEffect } from '@react-navigation/native'
import { useStores } from 'app/models/root-store/root-store-context'
import { useCallback } from 'react'

/** For pages with a field at the bottom: moves the bar of a minimised player search to the top, away from the field. */
export function useClearLowerEdge() {
  const { lfgStore } = useStores()
  useFocusEffect(
    useCallback(() => {
      lfgStore.setPagesWithField(lfgStore.pagesWithField + 1)
      return () => lfgStore.setPagesWithField(lfgStore.pagesWithField - 1)
    }, [lfgStore]),
  )
}
