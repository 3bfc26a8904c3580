import type { ComponentType, ReactNode } from 'react'
import type { lateParts } from './late-parts'

export interface Late {
  /** One of the late parts, to be drawn like any component. A loader stands in for it unless told otherwise. */
  late<Props extends object>(
    find: (parts: typeof lateParts) => ComponentType<Props>,
    standIn?: ReactNode,
  ): ComponentType<Props>
  /** Fetches them before somebody waits for them. */
  fetchLateParts(): void
}
