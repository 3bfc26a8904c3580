import type { Late } from './late.types'

const getParts = (): typeof import('./late-parts').lateParts => require('./late-parts').lateParts

/** Phones have everything at hand. */
export const late: Late = (find) => (props) => {
  const Part = find(getParts())
  return <Part {...props} />
}
