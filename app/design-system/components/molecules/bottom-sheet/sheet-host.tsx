import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { observer } from 'mobx-react-lite'
import { useOpenSheets } from './open-sheets'
import { Sheet } from './sheet'

/** Draws the open sheets of all pages. It is there before the first of them, which needn't wait until its area is known. */
export const SheetHost = observer(() => (
  <BottomSheetModalProvider>
    {[...useOpenSheets().sheets].map((sheet) => (
      <Sheet key={sheet.id} sheet={sheet} />
    ))}
  </BottomSheetModalProvider>
))
