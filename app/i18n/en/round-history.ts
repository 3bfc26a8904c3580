export const roundHistory = {
  roundHistory: 'Round History',
  highlights: 'Highlights',
}
