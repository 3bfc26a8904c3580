import { generalErrorAlert } from 'app/dialogs/alerts'
import { Reachable } from 'app/platform/accessibility/reachable'
import { IS_WEB } from 'app/platform/constants'
import { observer } from 'mobx-react-lite'
import { type ComponentType, type PropsWithChildren, useState } from 'react'
import { ErrorBoundary } from '../../atoms/error-boundary'
import { createOpenSheets, OpenSheetsProvider, useOpenSheets } from './open-sheets'

interface Props extends PropsWithChildren {
  /** `SheetHost`, which browsers load later. */
  host: ComponentType
}

/** Wraps the pages; sheets render above them. */
export function BottomSheetProvider({ host, children }: Props) {
  const [openSheets] = useState(createOpenSheets)
  return (
    <OpenSheetsProvider value={openSheets}>
      <PageLayer>{children}</PageLayer>
      <SheetLayers host={host} />
    </OpenSheetsProvider>
  )
}

const PageLayer = observer(({ children }: PropsWithChildren) => (
  <Reachable isReachable={!useOpenSheets().layers.length} style={{ flex: 1 }}>
    {children}
  </Reachable>
))

/** In browsers, renders nothing until the first sheet opens. */
const SheetLayers = observer(({ host: Host }: Props) => {
  const { sheets } = useOpenSheets()
  const [isNeeded, setIsNeeded] = useState(!IS_WEB)
  if (sheets.size && !isNeeded) setIsNeeded(true)
  const giveUp = () => {
    for (const sheet of sheets) sheet.end()
    setIsNeeded(false)
    generalErrorAlert()
  }
  return (
    <ErrorBoundary fallback={null} resetKey={isNeeded} onError={giveUp}>
      {isNeeded ? <Host /> : null}
    </ErrorBoundary>
  )
})
