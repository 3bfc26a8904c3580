import type { RewardProgressSection } from 'app/design-system/components/molecules/reward-progress-bar'
import type { TxKey } from 'app/i18n/translate'
import type { EventResult } from 'app/models/event-store/event-results'
import { type ColorKey, palette } from 'app/theme/design-system'

export const barColors = {
  soloComplete: 'onlineGreen',
  soloIncomplete: 'tolvaBlue',
  soloInactive: 'grey',
  teamUserComplete: 'toggleGreen',
  teamUserIncomplete: 'notifyOrange',
  teamUserInactive: 'grey',
  teamOtherUsersComplete: 'onlineGreen',
  teamOtherUsersIncomlete: 'tolvaBlue',
  teamOtherUsersInactive: 'darkGrey',
  streakCurrent: 'lightBlue',
  streakCurrentInactive: 'grey',
  streakHighest: 'tolvaBlue',
  streakHighestInactive: 'darkGrey',
  streakComplete: 'toggleGreen',
} as const satisfies Record<string, ColorKey>

type BarColor = keyof typeof barColors

/** Who else contributes to a challenge, by its type. */
const others: Record<string, TxKey> = {
  'challenge-team': 'eventResults.team',
  'challenge-community': 'common.community',
  'challenge-all-participants': 'eventResults.allParticipants',
  'challenge-public-team': 'eventResults.team',
}

interface Context {
  /** The challenge or streak hasn't ended. */
  isActive: boolean
  /** The side that the user has chosen. */
  publicTeamName?: string | null
}

/** The parts of the progress bar for one action of a challenge or streak; leaderboards have none. */
export function getProgressSections(
  displayType: string | null,
  result: EventResult,
  { isActive, publicTeamName }: Context,
): RewardProgressSection[] {
  const goal = result.goal ?? 0
  const userCount = result.userCount ?? 0
  const groupCount = result.groupCount ?? 0
  const pick = (isDone: boolean | null, done: BarColor, open: BarColor, inactive: BarColor) => {
    const name = isDone ? done : isActive ? open : inactive
    return palette[barColors[name]]
  }

  if (displayType === 'challenge-solo')
    return [
      {
        count: userCount,
        color: pick(userCount >= goal, 'soloComplete', 'soloIncomplete', 'soloInactive'),
        title: result.actionHeader ?? '',
      },
    ]

  if (displayType?.startsWith('streak-challenge-')) {
    const current = result.currentStreak ?? 0
    const longest = result.longestStreak ?? 0
    return [
      {
        count: current,
        color: pick(result.completed, 'streakComplete', 'streakCurrent', 'streakCurrentInactive'),
        titleTx: 'eventResults.currentStreak',
        subText: isActive && result.actionTakenThisWindow ? '(Completed Today)' : undefined,
      },
      {
        count: Math.max(longest - current, 0),
        color: pick(result.completed, 'streakComplete', 'streakHighest', 'streakHighestInactive'),
        titleTx: 'eventResults.highestStreak',
        displayCount: longest,
      },
    ]
  }

  const titleTx = others[displayType ?? '']
  if (!titleTx) return []
  const isDone = groupCount >= goal
  const isPublicTeam = displayType === 'challenge-public-team'
  const sideName = isPublicTeam ? publicTeamName : undefined
  return [
    {
      count: userCount,
      color: pick(
        isDone,
        'teamUserComplete',
        'teamUserIncomplete',
        isPublicTeam ? 'teamUserIncomplete' : 'teamUserInactive',
      ),
      titleTx: 'eventResults.myContribution',
      displayCount: result.userDisplayValue || userCount,
    },
    {
      count: groupCount - userCount,
      color: pick(isDone, 'teamOtherUsersComplete', 'teamOtherUsersIncomlete', 'teamOtherUsersInactive'),
      ...(sideName ? { title: sideName } : { titleTx }),
      displayCount: result.groupDisplayValue || groupCount,
    },
  ]
}
