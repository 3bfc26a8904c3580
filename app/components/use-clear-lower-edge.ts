import { useFocusEffect } from '@react-navigation/native'
import { useStores } from 'app/models/root-store/root-store-context'
import { useCallback } from 'react'

/** For a page with a field at its lower edge: the bar of a minimized search for players stands above its rows. */
export function useClearLowerEdge() {
  const { lfgStore } = useStores()
  useFocusEffect(
    useCallback(() => {
      lfgStore.setPagesWithField(lfgStore.pagesWithField + 1)
      return () => lfgStore.setPagesWithField(lfgStore.pagesWithField - 1)
    }, [lfgStore]),
  )
}
