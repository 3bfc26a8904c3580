/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react'

const samples = require.context('../app', true, /\.gallery\.tsx$/)

export type Page = {
  name: string
  group: string
  /** Its code runs when the page is first opened. */
  getSamples: () => ComponentType
}

/** One page for each `name.gallery.tsx`, which lies beside its component. */
export const pages: Page[] = samples.keys().map((path: string) => {
  const folders = path.split('/')
  const name = folders.at(-1)?.replace('.gallery.tsx', '') ?? path
  // Many components of the older set have a namesake in the design system.
  const isOlder = path.startsWith('./components/')
  const group = isOlder ? 'older set' : (folders.at(-3) ?? '')
  return { name: isOlder ? `older-${name}` : name, group, getSamples: () => samples(path).default }
})
