export const communityRules = {
  title: 'Review community rules, then accept to join!',
  description: 'You are responsible for knowing and abiding by the rules this community has set.',
  acceptAndJoin: 'Accept & Join',
  verifyAgeTo: 'Verify your age to join',
  minAgeRuleTitle: 'Minimum Age\n{{age}}+',
}
