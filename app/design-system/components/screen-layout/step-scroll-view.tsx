import { Fragment, type ReactNode } from 'react'
import type { ScrollViewProps } from 'react-native'
import { Pager } from '../atoms/pager'

type StepScrollViewProps = Omit<ScrollViewProps, 'children'> & { frames?: ReactNode[]; currentFrame?: number }

/** The steps of a wizard, side by side. They change by code only, not by swiping. */
export const StepScrollView = ({ frames = [], currentFrame = 0, ...props }: StepScrollViewProps) => (
  <Pager
    {...props}
    swipeEnabled={false}
    index={currentFrame}
    pages={frames.map((frame, step) => <Fragment key={`screen-${step}`}>{frame}</Fragment>)}
  />
)
