import { useBottomSheet } from '@gorhom/bottom-sheet'
import { coverPress } from 'app/platform/cover-press'
import { Reachable } from 'app/platform/reachable'
import { runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { runOnJS, useAnimatedReaction } from 'react-native-reanimated'
import { useOpenSheets } from './open-sheets'

/** Wraps a sheet and its backdrop while it is open. */
export const SheetLayer = observer(({ children }: PropsWithChildren) => {
  const { layers } = useOpenSheets()
  const [stage, setStage] = useState<'open' | 'out of sight' | 'removed'>('open')
  const [layer] = useState(() => ({
    setIsInSight(isInSight: boolean) {
      setStage(isInSight ? 'open' : 'out of sight')
      runInAction(() => {
        if (!isInSight) layers.remove(layer)
        else if (!layers.includes(layer)) layers.push(layer)
      })
    },
    remove() {
      layer.setIsInSight(false)
      setStage('removed')
    },
  }))
  useEffect(() => {
    layer.setIsInSight(true)
    coverPress()
    return () => layer.setIsInSight(false)
  }, [layer])
  if (stage === 'removed') return null
  const isCovered = layers.includes(layer) && layers.at(-1) !== layer
  return (
    <LayerContext value={layer}>
      <Reachable isReachable={stage === 'open' && !isCovered} style={StyleSheet.absoluteFill} pointerEvents="box-none">
        {children}
      </Reachable>
    </LayerContext>
  )
})

const LayerContext = createContext({ setIsInSight(_isInSight: boolean) {}, remove() {} })

/** The library counts -1 for a closed sheet; one that stops a few pixels earlier looks the same. */
const OUT_OF_SIGHT = -0.98

/** For a sheet's content: tells when the sheet comes and goes, and returns what removes it without an animation. */
export function useSight(onChange: (isInSight: boolean) => void) {
  const { setIsInSight, remove } = useContext(LayerContext)
  const { animatedIndex } = useBottomSheet()
  const tell = (isInSight: boolean) => {
    setIsInSight(isInSight)
    onChange(isInSight)
  }
  useAnimatedReaction(
    () => animatedIndex.value > OUT_OF_SIGHT,
    (isInSight, wasInSight) => {
      if (isInSight !== Boolean(wasInSight)) runOnJS(tell)(isInSight)
    },
  )
  return remove
}
