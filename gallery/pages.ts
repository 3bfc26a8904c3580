/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react'

const samples = require.context('../app', true, /\.gallery\.tsx$/)

export type Page = {
  name: string
  group: string
  /** Evaluates the page's module on the first call. */
  getSamples: () => ComponentType
}

const paths: string[] = samples.keys()
const nameOf = (path: string) => path.split('/').at(-1)?.replace('.gallery.tsx', '') ?? path
const isInDesignSystem = (path: string) => path.startsWith('./design-system/')
const designSystem = new Set(paths.filter(isInDesignSystem).map(nameOf))

/** One page for each `name.gallery.tsx`. */
export const pages: Page[] = paths.map((path) => {
  const name = nameOf(path)
  const isOlder = !isInDesignSystem(path) && designSystem.has(name)
  return {
    name: isOlder ? `older-${name}` : name,
    group: path.match(/^\.\/(?:design-system\/components\/|components\/(?=legacy\/))?([\w-]+)/)?.[1] ?? '',
    getSamples: () => samples(path).default,
  }
})
