import { BottomSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import { lazy } from 'app/lazy/lazy'
import { SHARE_OBJECT_BOTTOMSHEET } from 'app/models/bottom-sheet-store/bottom-sheet-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { useAppWindow } from 'app/platform/window/safe-area'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { permissionsOf } from './share-permissions'

const ShareSheet = lazy(() => import('./share-sheet'), 'ShareSheet')

/** High enough for the buttons alone. */
const LOW = 200

/** What `mediaStore.share` opens. */
export const ShareObjectBottomSheet = observer(function ShareObjectBottomSheet() {
  const { mediaStore } = useStores()
  const { height } = useAppWindow()
  // Stays until the sheet has slid out, though the store forgets it at once.
  const [shown, setShown] = useState({ shareObject: mediaStore.shareObject, round: 0 })
  if (mediaStore.shareObject && mediaStore.shareObject !== shown.shareObject)
    setShown({ shareObject: mediaStore.shareObject, round: shown.round + 1 })

  const { shareObject, round } = shown
  const permissions = permissionsOf(shareObject?.share_type)
  return (
    <BottomSheet
      sheetID={SHARE_OBJECT_BOTTOMSHEET}
      snapPoints={[permissions.dm ? '90%' : `${Math.floor((LOW / height) * 100)}%`]}
      accessibilityLabel={translate('common.share')}
    >
      {shareObject ? <ShareSheet key={round} {...{ shareObject, permissions }} /> : null}
    </BottomSheet>
  )
})
