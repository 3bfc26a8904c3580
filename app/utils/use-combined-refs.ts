import { type Ref, useMemo } from 'react'

/** One reference that hands the element on to several; absent ones are left out. */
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
