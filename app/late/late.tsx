import type { Late } from './late.types'
import { lateParts } from './late-parts'

/** Phones have everything at hand. */
export const { late, fetchLateParts }: Late = {
  late: (find) => (props) => {
    const Part = find(lateParts)
    return <Part {...props} />
  },
  fetchLateParts() {},
}
