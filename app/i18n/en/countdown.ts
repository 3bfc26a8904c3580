export const countdown = {
  day: '{{count}} day',
  dayPlural: '{{count}} days',
  hour: '{{count}} hour',
  hourPlural: '{{count}} hours',
  minute: '{{count}} minute',
  minutePlural: '{{count}} minutes',
  second: '{{count}} second',
  secondPlural: '{{count}} seconds',
}
