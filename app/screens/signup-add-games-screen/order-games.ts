import { compareText } from 'app/utils/compare-text'

/** The games with the most features in the app. */
const first = ['pga-tour-2k23-id', 'valorant-id', 'league-of-legends-id', 'call-of-duty-id']

const rankOf = (id: string) => (first.includes(id) ? first.indexOf(id) : first.length)

/** The favourites, then the others by name. */
export const orderGames = <Game extends { id: string; name: string }>(games: readonly Game[]) =>
  [...games].sort(
    (one, other) =>
      rankOf(one.id) - rankOf(other.id) ||
      (first.includes(one.id) ? 0 : compareText(one.name.toLowerCase(), other.name.toLowerCase())),
  )
