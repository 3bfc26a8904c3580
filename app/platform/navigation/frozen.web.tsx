import { type ReactNode, Suspense, use } from 'react'

/** Unlike a promise that never resolves, it doesn't keep the listeners that React adds each time a page is covered. */
// biome-ignore lint/suspicious/noThenProperty: meant to be used like a promise
const never: PromiseLike<never> = { then: () => never }

/** Suspends: React keeps what is rendered below a suspended component, and doesn't update it. */
const Wait = ({ when, children }: { when: boolean; children: ReactNode }) => {
  if (when) use(never)
  return children
}

/** Freezes its content while `when` is true: hidden, with all its state. */
export const Frozen = (props: { when: boolean; children: ReactNode }) => (
  <Suspense>
    <Wait {...props} />
  </Suspense>
)
