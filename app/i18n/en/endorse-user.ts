export const endorseUser = {
  endorseUserTitle: 'Why are you commending this person?',
  'good-teammate': 'Good Teammate',
  'game-leader': 'In Game Leader',
  'positive-person': 'Positive Person',
  'good-teacher': 'Good Teacher',
  commendReceivedTitle: 'Commend Received',
  commendReceivedDescription:
    'It’s important to recognize the positive\nactions of those around us. Thank you for\ntaking the time to pause and\ncommend someone today.',
  commendReceivedFooter: 'Not all heroes wear capes',
}
