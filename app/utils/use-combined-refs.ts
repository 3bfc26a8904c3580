import { type Ref, useMemo } from 'react'

/** Merges several refs into one; absent ones are skipped. */
export const useCombinedRefs = <Element>(...refs: (Ref<Element> | undefined)[]) =>
  useMemo(
    () => (element: Element | null) => {
      for (const ref of refs) {
        if (typeof ref === 'function') ref(element)
        else if (ref) ref.current = element
      }
    },
    refs,
  )
