import { useBottomSheet, useBottomSheetInternal } from '@gorhom/bottom-sheet'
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

/**
 * For a sheet's content: its height when the sheet is all up. The library animates the content to its height, but
 * sometimes loses that on a slow device: what stands at the lower end would be out of reach.
 */
export function useHighest() {
  const { animatedLayoutState, animatedDetentsState } = useBottomSheetInternal()
  const [highest, setHighest] = useState<number>()
  useAnimatedReaction(
    () => {
      const { containerHeight, handleHeight } = animatedLayoutState.value
      const { highestDetentPosition: top } = animatedDetentsState.value
      return top === undefined ? undefined : Math.ceil(containerHeight - top - Math.max(handleHeight, 0))
    },
    (height, before) => {
      if (height !== before) runOnJS(setHighest)(height)
    },
  )
  return highest
}
