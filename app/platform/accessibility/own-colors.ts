/** A style for small things whose colour tells something, as a team's: colours that the system forces on pages spare them. */
export const ownColors: object = {}
