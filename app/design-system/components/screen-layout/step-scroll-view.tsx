import { Fragment, type ReactNode } from 'react'
import type { ScrollViewProps } from 'react-native'
import { Pager } from '../atoms/pager'

type StepScrollViewProps = Omit<ScrollViewProps, 'children'> & { frames?: ReactNode[]; currentFrame?: number }

/** The steps of a flow, side by side. Only the flow itself moves on. */
export const StepScrollView = ({ frames = [], currentFrame = 0, ...props }: StepScrollViewProps) => (
  <Pager
    keyboardShouldPersistTaps="handled"
    {...props}
    swipeEnabled={false}
    index={currentFrame}
    pages={frames.map((frame, step) => <Fragment key={`screen-${step}`}>{frame}</Fragment>)}
  />
)
