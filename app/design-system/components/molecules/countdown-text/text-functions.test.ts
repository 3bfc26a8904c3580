import {
  basicColonSeparatedCountdownTextFunction,
  type CountdownToTextFunction,
  rewardExpiresAtCountdownTextFunction,
  rewardExpiresAtCountdownTextFunctionAbbreviated,
  updatedAtCountdownTextFunction,
} from './text-functions'

test.each<[string, CountdownToTextFunction, object]>([
  ['29:05:09', basicColonSeparatedCountdownTextFunction, { hours: 29, minutes: 5, seconds: 9 }],
  ['Expires in 3 days', rewardExpiresAtCountdownTextFunction, { days: 3 }],
  ['Expires in 1 hour', rewardExpiresAtCountdownTextFunction, { hours: 1 }],
  ['Expires in 12m', rewardExpiresAtCountdownTextFunctionAbbreviated, { minutes: 12 }],
  ['Updated Now', updatedAtCountdownTextFunction, { seconds: 59, isPast: true }],
  ['Updated 1 minute ago', updatedAtCountdownTextFunction, { minutes: 1, isPast: true }],
  ['Updated Now', updatedAtCountdownTextFunction, { hours: 2, isPast: false }],
])('countdown text "%s"', (text, toText, values) => {
  const none = { days: 0, hours: 0, minutes: 0, seconds: 0, isPast: false, nextUpdateMs: null }
  expect(toText({ ...none, ...values })).toBe(text)
})
