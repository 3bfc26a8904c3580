import type { ReactNode } from 'react'
import { Text, type TextProps } from '../../atoms/text'
import { type CountdownOptions, type CountdownTarget, useCountdown } from '../countdown-timer'
import type { CountdownToTextFunction } from './text-functions'

type LineProps = Pick<TextProps, 'fontPreset' | 'color' | 'style'> & {
  timestamp: CountdownTarget
  countdownOptions?: CountdownOptions
  countdownToTextFunction: CountdownToTextFunction
}

type CountdownTextProps = Omit<LineProps, 'timestamp'> & {
  timestamp?: CountdownTarget | null
  /** Shown without a timestamp. */
  defaultComponent?: ReactNode
}

/** The time until or since a moment, in one line. */
export const CountdownText = ({ timestamp, defaultComponent = null, ...line }: CountdownTextProps) =>
  timestamp ? <Line timestamp={timestamp} {...line} /> : defaultComponent

const Line = ({ timestamp, countdownOptions, countdownToTextFunction, ...text }: LineProps) => (
  <Text {...text} text={countdownToTextFunction(useCountdown(timestamp, countdownOptions))} />
)
