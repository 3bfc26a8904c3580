export const serverDrivenUIScreen = {
  errorLoadingContent: '',
}
