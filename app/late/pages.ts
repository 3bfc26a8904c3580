import type { ComponentType } from 'react'

/** The screens by their routes' names. A route that is missing here says that it is being built. */
export const pages: Record<string, (() => ComponentType) | undefined> = {}
