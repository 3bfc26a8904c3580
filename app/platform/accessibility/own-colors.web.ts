/** Not for text: users who force colours read those best. */
export const ownColors: object = { forcedColorAdjust: 'none' }
