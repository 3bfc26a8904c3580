import { Pager } from 'app/design-system/components/atoms/pager'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import type { TxKey } from 'app/i18n/translate'
import { Fragment, type ReactElement, type ReactNode, useEffect } from 'react'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { useStepBack } from './use-step-back'
import { useStepSwipe } from './use-step-swipe'

interface StepFramesProps<Step extends string> {
  /** In order. All stay mounted and keep what was entered. */
  frames: Record<Step, ReactElement>
  step: Step
  onBack: () => void
  /** The button at the right of the bar. */
  action?: { tx: TxKey; onPress: () => void; disabled?: boolean }
  /** Shown between the bar and the frames. */
  children?: ReactNode
}

/** A wizard: several steps, each in its own frame. */
export function StepFrames<Step extends string>({ frames, step, onBack, action, children }: StepFramesProps<Step>) {
  const opacity = useSharedValue(0)
  const fadingIn = useAnimatedStyle(() => ({ flex: 1, opacity: opacity.value }))

  useEffect(() => {
    opacity.value = withSpring(1)
  }, [opacity])

  const names = Object.keys(frames) as Step[]
  const index = names.indexOf(step)
  useStepBack(index + 1, onBack)
  useStepSwipe(index > 0, onBack)

  return (
    <Animated.View style={fadingIn}>
      <NavigationBar
        backgroundColor="white"
        leftPreset="back_button"
        onLeftPress={onBack}
        rightTx={action?.tx}
        rightTextColor={action?.disabled ? 'grey' : 'black'}
        rightDisabled={action?.disabled}
        onRightPress={action?.onPress}
      />
      {children}
      <Pager
        pages={names.map((name) => <Fragment key={name}>{frames[name]}</Fragment>)}
        index={index}
        swipeEnabled={false}
      />
    </Animated.View>
  )
}
