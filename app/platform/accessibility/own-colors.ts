/** Style for small elements whose colour has a meaning, such as a team's: exempts them from forced colours. */
export const ownColors: object = {}
