export const submitFeedbackScreen = {
  title: 'Feedback',
  yourInput: 'We 💙 Your Input.',
  whichPart: 'Which part of Tolva would you like to give suggestions on? ',
  suggestion: '{{category}} Suggestion',
  placeholder: 'How could we make Tolva even better?',
  whatIsSent:
    'Your report will include some information about your device and Tolva account so we can have more context around your feedback. If you’ve verified your phone number, or added a support email, we might reach out to you as well. To learn what if we use and how, check out our ',
  submit: 'Submit',
}
