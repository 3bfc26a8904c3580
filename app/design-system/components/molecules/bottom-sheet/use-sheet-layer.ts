import { blockSecondPress } from 'app/platform/touch/block-second-press'
import { runInAction } from 'mobx'
import { useLayoutEffect } from 'react'
import { type OpenSheet, useOpenSheets } from './open-sheets'

/** Registers a sheet above the page and all earlier sheets. Returns whether it is the topmost one. */
export function useSheetLayer(sheet: OpenSheet) {
  const { layers } = useOpenSheets()
  useLayoutEffect(() => {
    runInAction(() => layers.push(sheet))
    blockSecondPress()
    return () => void runInAction(() => layers.remove(sheet))
  }, [layers, sheet])
  return layers.at(-1) === sheet
}
