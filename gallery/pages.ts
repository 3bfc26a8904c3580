/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react'

const samples = require.context('../app', true, /\.gallery\.tsx$/)

export type Page = {
  name: string
  group: string
  /** Evaluates the page's module on the first call. */
  getSamples: () => ComponentType
}

/** One page for each `name.gallery.tsx`. */
export const pages: Page[] = samples.keys().map((path: string) => {
  const name = path.split('/').at(-1)?.replace('.gallery.tsx', '') ?? path
  const group = path.match(/^\.\/(?:design-system\/components\/)?([\w-]+)/)?.[1] ?? ''
  // Many legacy components have the same name as one of the design system.
  const isOlder = group === 'components'
  return {
    name: isOlder ? `older-${name}` : name,
    group: isOlder ? 'older set' : group,
    getSamples: () => samples(path).default,
  }
})
