import type { ReactElement } from 'react'

/** Freezes screens that are covered by a page or another tab: they keep their state, but don't re-render. */
export interface CoveredScreens {
  setFreezing(isOn: boolean): void
  /** The `screenLayout` of every navigator. */
  freezeCovered(screen: { children: ReactElement }): ReactElement
}
