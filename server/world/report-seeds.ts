import { commentsOn } from './comments'
import type { GivenReport } from './reports'
import type { World } from './world'

const HOUR = 3_600_000

/** In Ana's own club one of every kind, and one where she moderates. */
const seeds = (comment: string, reply: string): [hoursAgo: number, report: GivenReport][] => [
  [
    1,
    {
      reporter_user_id: 'user-cara',
      target: { type: 'user', id: 'user-milo' },
      community_id: 'healers-union',
      category: 'community-rule-violation',
      rule_id: 'healers-union-rule-1',
      message: 'Forty minutes of healing and not one thank you. I counted.',
    },
  ],
  [
    4,
    {
      reporter_user_id: 'user-teo',
      target: { type: 'media', id: 'post-13' },
      category: 'spam',
      message: 'This guide has been posted before. By me, in my head.',
    },
  ],
  [5, { reporter_user_id: 'user-cara', target: { type: 'comment', id: comment }, category: 'spam' }],
  [
    6,
    {
      reporter_user_id: 'user-ben',
      target: { type: 'comment', id: reply },
      category: 'harrassment-bullying',
      message: 'They told me to wave at somebody. I do not wave.',
    },
  ],
  [
    50,
    {
      reporter_user_id: 'user-cara',
      target: { type: 'user', id: 'user-who-left' },
      community_id: 'healers-union',
      category: 'cheating-hacking',
      sub_category: 'unfair-advantage',
      game_id: 'overwatch-2-id',
    },
  ],
  [
    30,
    {
      reporter_user_id: 'user-rowan',
      target: { type: 'user', id: 'user-ines_v' },
      community_id: 'sunday-fairway',
      category: 'suspicious-account',
      sub_category: 'impersonation',
      message: 'Claims to be a golfer.',
    },
  ],
]

export function addSeedReports(world: World, add: (report: GivenReport) => void) {
  const written = commentsOn(world, 'user-media', 'post-13')
  const comment = written.find((one) => !one.parent_comment_id)
  const reply = written.find((one) => one.parent_comment_id)
  for (const [hoursAgo, report] of seeds(comment?.id ?? '', reply?.id ?? ''))
    add({ ...report, created_at: Date.now() - hoursAgo * HOUR })
}
