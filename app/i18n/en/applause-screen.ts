export const applauseScreen = {
  applauseScreenTitle: 'Applause Count',
  applauseCountHeader: '{{totalApplause}} Applause from {{userCount}} People',
  applauseCount: '{{applauseCount}} Applause',
}
