/** Not for texts: who has chosen the colours reads those best. */
export const ownColors: object = { forcedColorAdjust: 'none' }
