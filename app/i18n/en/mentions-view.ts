export const mentionsView = {
  noResultsFor: 'No results for',
}
