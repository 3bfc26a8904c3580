import { LinearGradient } from 'expo-linear-gradient'
import type { GradientProps } from './gradient.types'

const start = { x: 0, y: 0 }
const ends = { right: { x: 1, y: 0 }, bottom: { x: 0, y: 1 } }

export const Gradient = ({ towards, ...props }: GradientProps) => (
  <LinearGradient {...props} start={start} end={ends[towards]} />
)
