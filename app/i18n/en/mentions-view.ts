export const mentionsView = {
  noResultsFor: '',
}
