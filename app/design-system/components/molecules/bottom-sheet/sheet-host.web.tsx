import { observer } from 'mobx-react-lite'
import { useOpenSheets } from './open-sheets'
import { Sheet } from './sheet'

/** Renders the open sheets of all pages. */
export const SheetHost = observer(() =>
  [...useOpenSheets().sheets].map((sheet) => <Sheet key={sheet.id} sheet={sheet} />),
)
