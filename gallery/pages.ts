/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react'

const samples = require.context('../app', true, /\.gallery\.tsx$/)

export type Page = { name: string; group: string; Samples: ComponentType }

/** One page for each `name.gallery.tsx`, which lies beside its component. */
export const pages: Page[] = samples.keys().map((path: string) => {
  const folders = path.split('/')
  const name = folders.at(-1)?.replace('.gallery.tsx', '') ?? path
  return { name, group: folders.at(-3) ?? '', Samples: samples(path).default }
})
