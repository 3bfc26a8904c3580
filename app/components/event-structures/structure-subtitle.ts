import { type TxKey, translate } from 'app/i18n/translate'

const streaks: Record<string, TxKey> = {
  day: 'eventDetails.dailyStreakChallenge',
  week: 'eventDetails.weeklyStreakChallenge',
  month: 'eventDetails.monthlyStreakChallenge',
  match: 'eventDetails.matchStreakChallenge',
  action: 'eventDetails.actionStreakChallenge',
}

const challenges: Record<string, TxKey> = {
  'challenge-solo': 'eventDetails.soloChallenge',
  'challenge-team': 'eventDetails.teamChallenge',
  'challenge-community': 'eventDetails.communityChallenge',
  'challenge-all-participants': 'eventDetails.allParticipantChallenge',
  'challenge-public-team': 'eventDetails.publicTeamChallenge',
}

/** The subtitle from the server, or what kind of challenge it is. */
export function structureSubtitle(displayType?: string | null, periodType?: string | null, subtitle?: string | null) {
  if (subtitle) return subtitle
  const kind = displayType?.includes('leaderboard') ? 'eventDetails.leaderboard' : challenges[displayType ?? '']
  return translate(streaks[periodType ?? ''] ?? kind)
}
