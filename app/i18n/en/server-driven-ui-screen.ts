export const serverDrivenUIScreen = {
  errorLoadingContent: 'Error Loading Content',
}
