import { coverPress } from 'app/platform/touch/cover-press'
import { runInAction } from 'mobx'
import { useLayoutEffect } from 'react'
import { type OpenSheet, useOpenSheets } from './open-sheets'

/** Lays a sheet over the page and the sheets before it. Its answer: whether it is the topmost one. */
export function useSheetLayer(sheet: OpenSheet) {
  const { layers } = useOpenSheets()
  useLayoutEffect(() => {
    runInAction(() => layers.push(sheet))
    coverPress()
    return () => void runInAction(() => layers.remove(sheet))
  }, [layers, sheet])
  return layers.at(-1) === sheet
}
