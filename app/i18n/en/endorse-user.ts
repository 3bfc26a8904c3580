export const endorseUser = {
  endorseUserTitle: '',
  'good-teammate': '',
  'game-leader': '',
  'positive-person': '',
  'good-teacher': '',
  commendReceivedTitle: '',
  commendReceivedDescription: '',
  commendReceivedFooter: '',
}
