import { BottomSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { stopReading } from 'app/platform/links/in-app-browser'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { MinimizedLfg } from './minimized-lfg'
import { SearchDetails } from './search-details'

/** A running search: its sheet or, once that is dragged down, a bar over the pages. */
export const LookingForGroup = observer(() => {
  const { isGroupFound, minimized, setMinimized } = useStores().lfgStore
  const sheet = useSheetRef()

  useEffect(() => {
    if (!isGroupFound) return
    setMinimized(false)
    stopReading() // there are only seconds to accept
  }, [isGroupFound, setMinimized])
  useEffect(() => {
    if (minimized) return
    const timer = setTimeout(() => sheet.current?.present(), 100)
    return () => clearTimeout(timer)
  }, [minimized, sheet])

  return (
    <>
      <BottomSheet
        sheetRef={sheet}
        snapPoints={['70%']}
        accessibilityLabel={translate('lfgSheet.lookingForGroup')}
        onDismiss={() => setMinimized(true)}
      >
        <SearchDetails />
      </BottomSheet>
      {minimized ? <MinimizedLfg onPress={() => setMinimized(false)} /> : null}
    </>
  )
})
