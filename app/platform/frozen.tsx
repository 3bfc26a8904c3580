import { type ReactNode, Suspense, use } from 'react'

const never = new Promise<never>(() => {})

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
