export const engagementStats = {
  statThousands: '{{count}}K',
  statMillions: '{{count}}M',
}
