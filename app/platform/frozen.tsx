import { type ReactNode, Suspense, use } from 'react'

const never = new Promise<never>(() => {})

/** React draws nothing below a component that waits, and keeps what is there. */
const Wait = ({ when, children }: { when: boolean; children: ReactNode }) => {
  if (when) use(never)
  return children
}

/** Leaves its content as it is for as long as `when` holds: hidden, but with all its state. */
export const Frozen = (props: { when: boolean; children: ReactNode }) => (
  <Suspense>
    <Wait {...props} />
  </Suspense>
)
