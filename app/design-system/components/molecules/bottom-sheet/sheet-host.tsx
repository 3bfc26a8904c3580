import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { observer } from 'mobx-react-lite'
import { useOpenSheets } from './open-sheets'
import { Sheet } from './sheet'

/** Renders the open sheets of all pages. Mounted early, so that the first sheet needn't wait for its area's layout. */
export const SheetHost = observer(() => (
  <BottomSheetModalProvider>
    {[...useOpenSheets().sheets].map((sheet) => (
      <Sheet key={sheet.id} sheet={sheet} />
    ))}
  </BottomSheetModalProvider>
))
