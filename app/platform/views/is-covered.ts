/** Not needed on phones, where the focus only moves among visible elements. */
export const isCovered = (_view: object) => false
