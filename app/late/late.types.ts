import type { ComponentType, ReactNode } from 'react'
import type { lateParts } from './late-parts'

/** One of the late parts, to be drawn like any component. A loader stands in for it unless told otherwise. */
export type Late = <Props extends object>(
  find: (parts: typeof lateParts) => ComponentType<Props>,
  standIn?: ReactNode,
) => ComponentType<Props>
