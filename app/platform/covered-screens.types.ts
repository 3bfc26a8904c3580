import type { ReactElement } from 'react'

/** What lies under another page, or in another tab, stays as it is but is not drawn again until it shows. */
export interface CoveredScreens {
  setFreezing(isOn: boolean): void
  /** The `screenLayout` of every navigator. */
  freezeCovered(screen: { children: ReactElement }): ReactElement
}
