import { createElement, type Key, type ReactNode, type Ref } from 'react'
import { StyleSheet } from 'react-native'

/** In browsers, `StyleSheet` is also a function: it compiles styles to class names, and the rest to an inline style. */
const compile = StyleSheet as unknown as (style: unknown, options: object) => [className: string, inline?: object]

interface ElementProps {
  style?: unknown
  /** Added to those of the style. */
  className?: string
  testID?: string
  key?: Key
  ref?: Ref<never>
  children?: ReactNode
  [attribute: string]: unknown
}

/** An element with native styles. The library's own function first looks through 140 props that it might have. */
export function htmlElement(type: string, { style, className, testID, ...attributes }: ElementProps) {
  const [look, inline] = compile(style, leftToRight)
  return createElement(type, {
    ...attributes,
    className: className ? `${look} ${className}` : look,
    style: inline,
    'data-testid': testID,
  })
}

const leftToRight = { writingDirection: 'ltr' }
