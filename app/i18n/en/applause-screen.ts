export const applauseScreen = {
  applauseScreenTitle: '',
  applauseCountHeader: '',
  applauseCount: '',
}
